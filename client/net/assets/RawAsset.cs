using SkiaSharp;

namespace Thandry.Services.Assets;

/// <summary>Content that is delivered as plain files (movies, sound banks, large pictures, texts), by its path in the catalogue.</summary>
public static class RawAsset
{
    static readonly HashSet<string> Refetched = [];

    static RawAsset() => MainLoop.Resetting += Refetched.Clear;

    public static string ToLocalPath(string entryName) => ContentNames.RawAssetPrefix + ContentNames.Shelved(entryName);

    public static string ToDeviceDataPath(string entryName) => DataFolder.PathOf(ToLocalPath(entryName));

    /// <summary>Where the file lies or will lie; empty if the catalogue does not list it.</summary>
    public static string GetRealPath(string path) =>
        Indexer.IsReady ? GetFileInfo(path).RealPath : throw new InvalidOperationException("Indexer is NOT readied.");

    public static (bool Exists, long Size, string RealPath) GetFileInfo(string path) =>
        Indexer.GetRawAssetEntry(path) is { } entry && DownloadInformation.OfRaw(entry) is var file
            ? (file.IsPresent, file.Size, file.DeviceDataPath)
            : (false, 0, "");

    public static FileEntry[] GetFileEntries(string? prefix) => Indexer.GetRawAssetEntries(prefix);

    /// <summary>Gives the file's path on the device, or null if it cannot be had.</summary>
    public static Operation<string> DownloadIfNeeded(string path, Action<string?>? done = null) =>
        RoutineRunner.Run(DownloadTask(path), done);

    /// <summary>Fetches the two files of a sound bank side by side.</summary>
    public static IEnumerator DownloadAcbAndAwbIfNeeded(string path)
    {
        var (sheet, bank) = (DownloadIfNeeded(path + ".acb"), DownloadIfNeeded(path + ".awb"));
        yield return sheet;
        yield return bank;
    }

    public static Operation<string> LoadTextAsync(string path, Action<string?>? done = null) =>
        RoutineRunner.Run(ReadTask(path, file => SafeFile.Patiently(() => File.ReadAllText(file))), done);

    /// <summary>Decodes in the background. The caller owns the picture.</summary>
    public static Operation<SKImage> LoadTexture2DAsync(string path, Action<SKImage?>? done = null) =>
        RoutineRunner.Run(ReadTask(path, Decode), done);

    /// <summary>From 0 to 1, over all downloads that are under way.</summary>
    public static float Progress()
    {
        float received = 0, expected = 0;
        foreach (var file in Downloader.All.Values)
            (received, expected) = (received + file.Progress, expected + file.FileLength);
        return !Downloader.IsRunning ? 1 : expected > 0 ? Math.Min(received / expected, 1) : 0;
    }

    /// <summary>Replaces a downloaded file that has turned out to be damaged; only once, since the server's may be too.</summary>
    public static void FetchAgain(string devicePath)
    {
        var file = Indexer.GetRawAssetEntries(null).Select(entry => DownloadInformation.OfRaw(entry))
            .FirstOrDefault(raw => raw.DeviceDataPath == devicePath);
        if (file is null || !Refetched.Add(devicePath))
            return;
        Indexer.ClearDownloadFileCache(devicePath);
        Indexer.Download(file);
    }

    public static void ClearRawFiles(IEnumerable<string> devicePaths)
    {
        foreach (var path in devicePaths)
            Indexer.ClearDownloadFileCache(path);
    }

    static IEnumerator DownloadTask(string path)
    {
        yield return Indexer.Ready();
        if (Indexer.GetRawAssetEntry(path) is null)
        {
            Log.Error($"RawAsset does NOT exist. path={path}");
            yield break;
        }
        yield return Indexer.Download(path, AssetType.RawAsset);
        if (GetFileInfo(path) is (true, _, var devicePath))
            yield return devicePath;
    }

    static IEnumerator ReadTask<T>(string path, Func<string, T> read)
    {
        var download = DownloadIfNeeded(path);
        yield return download;
        if (download.Result is not { } devicePath)
            yield break;
        var reading = Job.Run(() => read(devicePath));
        yield return reading;
        if (reading.Error is { } error)
        {
            Log.Warning($"file:{path} error:{error.Message}");
            Indexer.ClearDownloadFileCache(devicePath);
            yield break;
        }
        yield return reading.Result;
    }

    static SKImage Decode(string devicePath) =>
        Sprite.Decode(SafeFile.Read(devicePath)) ?? throw new InvalidDataException("It is no picture.");
}

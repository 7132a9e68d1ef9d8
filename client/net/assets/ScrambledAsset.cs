using System.Security.Cryptography;

namespace Thandry.Services.Assets;

/// <summary>Content that must not lie readable on the device, by its path in the catalogue.</summary>
public static class ScrambledAsset
{
    const int Tries = 2;

    public static bool ExistsEntry(string path) => Find(path) is not null;

    public static bool ExistsFile(string path) => Find(path) is { IsPresent: true };

    /// <summary>For a file that is on the device already; throws otherwise.</summary>
    public static byte[] ReadBytesWithResolvePath(string path) => Find(path) switch
    {
        null => throw new FileNotFoundException($"ScrambledAsset does NOT exist. path={path}"),
        { IsPresent: false } => throw new FileNotFoundException($"ScrambledAsset did NOT download. path={path}"),
        var file => Read(file.DeviceDataPath),
    };

    /// <summary>Downloads if need be and deciphers in the background. Calls back once; with null if the content cannot be had.</summary>
    public static Operation<byte[]> ReadBytesAsync(string path, Action<byte[]?>? onLoad = null) =>
        RoutineRunner.Run(ReadTask(path), onLoad);

    public static Routine DownloadAsync(string path) => RoutineRunner.Run(DownloadTask(path));

    /// <summary>Fetches what is missing under a prefix, and tells whether all of it came.</summary>
    public static Routine DownloadAll(string prefix, Action<bool>? done = null) => RoutineRunner.Run(DownloadAllTask(prefix, done));

    static IEnumerator DownloadTask(string path)
    {
        yield return Indexer.Ready();
        if (ExistsEntry(path))
            yield return Indexer.Download(path, AssetType.ScrambledAsset);
        else
            Log.Error($"ScrambledAsset does NOT exist. path={path}");
    }

    static IEnumerator DownloadAllTask(string prefix, Action<bool>? done)
    {
        yield return Indexer.Ready();
        var download = Indexer.Download(prefix + "*", AssetType.ScrambledAsset);
        yield return download;
        done?.Invoke(download.IsDone);
    }

    static IEnumerator ReadTask(string path)
    {
        for (var attempt = 1; attempt <= Tries; attempt++)
        {
            yield return DownloadTask(path);
            if (Indexer.GetScrambledAssetEntry(path) is not { } entry
                || DownloadInformation.OfScrambled(entry) is not { IsPresent: true } file)
                yield break;
            var devicePath = file.DeviceDataPath;
            var reading = Job.Run(() => Read(devicePath));
            yield return reading;
            if (!reading.IsError)
            {
                yield return reading.Result;
                yield break;
            }
            if (attempt == Tries)
                Log.Error($"ScrambledAsset could not be read. path={path}", reading.Error);
        }
    }

    static DownloadInformation? Find(string path)
    {
        if (!Indexer.IsReady)
            throw new InvalidOperationException("Indexer is NOT ready.");
        return Indexer.GetScrambledAssetEntry(path) is { } entry ? DownloadInformation.OfScrambled(entry) : null;
    }

    // A damaged file is deleted, so that it is fetched again.
    static byte[] Read(string devicePath)
    {
        try
        {
            return new Cryption().Decrypt(SafeFile.Read(devicePath)) ?? throw new CryptographicException("The content is too large.");
        }
        catch (CryptographicException)
        {
            File.Delete(devicePath);
            throw;
        }
    }
}

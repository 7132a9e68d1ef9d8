using System.Globalization;
using SkiaSharp;

namespace Pellox.Common;

/// <summary>Shows a picture from the web. Pictures are kept on disk in folders by month, with which their file names begin.</summary>
public sealed class InstantUrlImageLoader : Component
{
    public const int KeepCacheMonthCount = 7;

    const string MonthFormat = "yyyyMM";

    public Image image = null!;

    string? currentLoadedUrl;
    int latestLoad;
    SKImage? texture;

    public static string SavePath => DataFolder.PathOf("InstantUrlImages");

    public static bool HasCache(string url) => File.Exists(CachePathOf(url));

    /// <summary>Deletes every folder but those of this month and the months before it that are kept.</summary>
    public static void ClearDateCache(DateTimeOffset currentDate)
    {
        if (!Directory.Exists(SavePath))
            return;
        var kept = Enumerable.Range(0, KeepCacheMonthCount + 1)
            .Select(back => currentDate.Date.AddMonths(-back).ToString(MonthFormat, CultureInfo.InvariantCulture)).ToHashSet();
        foreach (var folder in Directory.GetDirectories(SavePath).Where(folder => !kept.Contains(Path.GetFileName(folder))))
            OnDisk(() => Directory.Delete(folder, recursive: true));
    }

    public static void ClearCache()
    {
        if (Directory.Exists(SavePath))
            OnDisk(() => Directory.Delete(SavePath, recursive: true));
    }

    /// <summary>Calls back when the attempt has ended, good or bad, unless another has taken its place.</summary>
    public void Get(string? url, Action? finishCallback = null)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
        {
            Log.Error($"This is not the address of a picture: {url}");
            CleanSprite();
            finishCallback?.Invoke();
            return;
        }
        if (url == currentLoadedUrl)
        {
            finishCallback?.Invoke();
            return;
        }
        CleanSprite();
        var (load, path) = (latestLoad, CachePathOf(url));
        var fetching = Job.RunAsync(() => Fetch(url, path));
        fetching.WhenDone(() =>
        {
            if (load != latestLoad)
            {
                fetching.Result?.Dispose();
                return;
            }
            if ((texture = fetching.Result) is not null)
                (image.Sprite, currentLoadedUrl) = (new Sprite(texture), url);
            finishCallback?.Invoke();
        });
    }

    public void CleanSprite()
    {
        latestLoad++;
        (image.Sprite, currentLoadedUrl) = (null, null);
        texture?.Dispose();
        texture = null;
    }

    protected override void OnDestroyed() => CleanSprite();

    // The name comes from the server: one that is not plain is shown without being kept.
    static string? CachePathOf(string url)
    {
        var name = url[(url.LastIndexOf('/') + 1)..];
        return name.Length >= MonthFormat.Length && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.')
            && SafeFile.IsPlainName(name) ? SafeFile.Below(SavePath, Path.Combine(name[..MonthFormat.Length], name)) : null;
    }

    static async Task<SKImage?> Fetch(string url, string? path)
    {
        byte[]? kept = null;
        if (path is not null)
            OnDisk(() => kept = SafeFile.ReadOrNull(path));
        if (kept is not null && Sprite.Decode(kept) is { } cached)
            return cached;

        var answer = await new HttpCall("GET", url).SendAsync();
        if (!answer.IsSuccess || Sprite.Decode(answer.Body) is not { } picture)
        {
            Log.Warning($"The picture {url} could not be had (status {answer.Status}).");
            return null;
        }
        if (path is not null)
        {
            // The player waits for this, and the encoder's own settings take longer than the download.
            using var pixels = picture.PeekPixels();
            using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
            OnDisk(() => SafeFile.Write(path, png.AsSpan()));
        }
        return picture;
    }

    // The cache is a convenience, and nothing depends on it.
    static void OnDisk(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Log.Warning($"The cache of web pictures is out of order: {exception.Message}");
        }
    }
}

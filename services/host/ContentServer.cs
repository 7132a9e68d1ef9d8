using System.IO.Compression;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Thandry.Services.Assets;

namespace Korvane.Services;

/// <summary>
/// Serves the files that the content builder made, and the notice that the maintenance dialog shows. When the clock passes into a period
/// that the built game data does not know, it publishes a new version with that period's, as those who run a live game would.
/// </summary>
public sealed class ContentServer(string folder, ServerClock clock, Func<DateOnly, byte[]?>? newerGameData)
{
    const string MaintenancePicture = "Built-in/Places/backstage";

    static readonly object[] MaintenanceNotice =
    [
        new { language_type = LanguageType.japanese, message = "ただいま、ランプの取り替えをしています。\n灯りがともるまで、もうしばらくお待ちください。" },
        new { language_type = LanguageType.english, message = "We're changing the lamps.\nPlease come back a little later." },
    ];

    readonly Lock gate = new();
    readonly Dictionary<byte[], Edition> reissues = [];
    Edition? built;
    string? pinnedVersion;

    /// <summary>The version that clients are told to use, unless another is set; null if no content has been built.</summary>
    public string? Version
    {
        get => EditionAt(clock.Now).Version;
        set => pinnedVersion = value;
    }

    string? LastBuiltVersion => new DirectoryInfo(Path.Combine(folder, ContentNames.IndexPrefix)) is { Exists: true } indexes
        ? indexes.EnumerateFiles().MaxBy(file => file.LastWriteTimeUtc)?.Name
        : null;

    /// <summary>What clients get at that time, so that both sides go by the same rows.</summary>
    internal Edition EditionAt(DateTimeOffset now)
    {
        lock (gate)
        {
            var version = pinnedVersion ?? LastBuiltVersion;
            if (built is null || built.Version != version)
            {
                built = Edition.Read(folder, version);
                reissues.Clear();
            }
            if (newerGameData?.Invoke(now.GameDate) is not { } pack)
                return built;
            return reissues.TryGetValue(pack, out var reissue) ? reissue : reissues[pack] = built.WithGameData(pack);
        }
    }

    internal Reply Answer(string path, IHeaderDictionary headers)
    {
        var relative = path.TrimStart('/');
        if (ReadFile(relative) is not { } bytes)
        {
            return relative.Split('/') switch
            {
                ["maintenance", .., "messages.json"] => Reply.Json(JsonSerializer.SerializeToUtf8Bytes(MaintenanceNotice)),
                ["maintenance", "image", _] when BuiltIn.Load<Sprite>(MaintenancePicture)?.Image is { } picture =>
                    Reply.Bytes(picture.Encode().ToArray()),
                _ => Reply.Error(404, ErrorCodes.NotFound, $"There is no file {path}."),
            };
        }
        // All else is compressed or enciphered already.
        var isCatalogue = relative.StartsWith(ContentNames.IndexPrefix, StringComparison.Ordinal);
        return isCatalogue && headers.AcceptEncoding.Contains("gzip")
            ? Reply.Json(Gzip(bytes)) with { IsGzipped = true }
            : Reply.Bytes(bytes);
    }

    byte[]? ReadFile(string path)
    {
        if (SafeFile.Below(folder, path) is { } file && SafeFile.ReadOrNull(file) is { } bytes)
            return bytes;
        lock (gate)
            return reissues.Values.Select(edition => edition.OwnFiles.GetValueOrDefault(path)).FirstOrDefault(own => own is not null);
    }

    static byte[] Gzip(byte[] bytes)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(bytes);
        return packed.ToArray();
    }
}

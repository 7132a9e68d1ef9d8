using System.IO.Compression;
using System.Text.Json;
using MasterData;
using Microsoft.AspNetCore.Http;
using Thandry.Services.Assets;

namespace Korvane.Services;

/// <summary>Serves the files that the content builder made, and the notice that the maintenance dialog shows.</summary>
public sealed class ContentServer(string folder)
{
    static readonly object[] MaintenanceNotice =
    [
        new { language_type = LanguageType.japanese, message = "ただいま、ランプの取り替えをしています。\n灯りがともるまで、もうしばらくお待ちください。" },
        new { language_type = LanguageType.english, message = "We're changing the lamps.\nPlease come back a little later." },
    ];

    /// <summary>The version that clients are told to use. Unless set, that of the catalogue written last; null if there is none.</summary>
    public string? Version
    {
        get => field ?? (new DirectoryInfo(Path.Combine(folder, ContentNames.IndexPrefix)) is { Exists: true } indexes
            ? indexes.EnumerateFiles().MaxBy(file => file.LastWriteTimeUtc)?.Name
            : null);
        set;
    }

    internal Reply Answer(string path, IHeaderDictionary headers)
    {
        var relative = path.TrimStart('/');
        if (SafeFile.Below(folder, relative) is not { } file || SafeFile.ReadOrNull(file) is not { } bytes)
        {
            return relative.Split('/') is ["maintenance", .., "messages.json"]
                ? Reply.Json(JsonSerializer.SerializeToUtf8Bytes(MaintenanceNotice))
                : Reply.Error(404, ErrorCodes.NotFound, $"There is no file {path}.");
        }
        // All else is compressed or enciphered already.
        var isCatalogue = relative.StartsWith(ContentNames.IndexPrefix, StringComparison.Ordinal);
        return isCatalogue && headers.AcceptEncoding.Contains("gzip")
            ? Reply.Json(Gzip(bytes)) with { IsGzipped = true }
            : Reply.Bytes(bytes);
    }

    static byte[] Gzip(byte[] bytes)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(bytes);
        return packed.ToArray();
    }
}

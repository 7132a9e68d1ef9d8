using System.IO.Compression;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Thandry.Services.Assets;

namespace Korvane.Services;

/// <summary>Serves the files that the content builder made, and the notice that the maintenance dialog shows.</summary>
public sealed class ContentServer(string folder)
{
    const string MaintenancePicture = "Built-in/Places/backstage";

    static readonly object[] MaintenanceNotice =
    [
        new { language_type = LanguageType.japanese, message = "ただいま、ランプの取り替えをしています。\n灯りがともるまで、もうしばらくお待ちください。" },
        new { language_type = LanguageType.english, message = "We're changing the lamps.\nPlease come back a little later." },
    ];

    Edition? edition;

    /// <summary>The version that clients are told to use. Unless set, that of the catalogue written last; null if there is none.</summary>
    public string? Version
    {
        get => field ?? (new DirectoryInfo(Path.Combine(folder, ContentNames.IndexPrefix)) is { Exists: true } indexes
            ? indexes.EnumerateFiles().MaxBy(file => file.LastWriteTimeUtc)?.Name
            : null);
        set;
    }

    /// <summary>The game data that clients get, so that both sides go by the same rows; null if the content has none.</summary>
    internal MasterDataManager? Tables => Current.Tables;

    Edition Current => edition = edition is not null && edition.Version == Version ? edition : new Edition(folder, Version);

    /// <summary>Where a raw file is served, below the server's address.</summary>
    internal string? RawFileOf(string path) => Current.RawFileOf(path);

    internal Reply Answer(string path, IHeaderDictionary headers)
    {
        var relative = path.TrimStart('/');
        if (SafeFile.Below(folder, relative) is not { } file || SafeFile.ReadOrNull(file) is not { } bytes)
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

    static byte[] Gzip(byte[] bytes)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(bytes);
        return packed.ToArray();
    }
}

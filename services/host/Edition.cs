using System.Security.Cryptography;
using System.Text.Json;
using Thandry.Services.Assets;

namespace Korvane.Services;

/// <summary>One version of the built content, as far as the game server needs it: its files by path, and its game data.</summary>
sealed class Edition
{
    readonly Dictionary<string, string> raws = [];

    public Edition(string folder, string? version)
    {
        Version = version;
        if (version is null || SafeFile.ReadOrNull(Path.Combine(folder, ContentNames.IndexPrefix, version)) is not { } catalogue)
            return;
        try
        {
            using var document = JsonDocument.Parse(catalogue);
            raws = Files(document, "raws");
            if (Files(document, "scrambles").TryGetValue(MasterDataHelper.PackedAllDataPath, out var name)
                && SafeFile.ReadOrNull(Path.Combine(folder, ContentNames.ScrambledAssetPrefix, name)) is { } scrambled
                && new Cryption().Decrypt(scrambled) is { } pack)
                Tables = MasterDataManager.Load(pack);
        }
        catch (Exception exception) when (exception is JsonException or CryptographicException or InvalidDataException)
        {
            Log.Warning($"The local services cannot read content version {version}: {exception.Message}");
        }
    }

    public string? Version { get; }
    public MasterDataManager? Tables { get; }

    public string? RawFileOf(string path) => raws.TryGetValue(path, out var name) ? ContentNames.RawAssetPrefix + name : null;

    static Dictionary<string, string> Files(JsonDocument catalogue, string list) =>
        catalogue.RootElement.TryGetProperty(list, out var files)
            ? files.EnumerateArray().ToDictionary(
                file => file.GetProperty("p").ToString(), file => file.GetProperty("n").ToString(), StringComparer.OrdinalIgnoreCase)
            : [];
}

using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Thandry.Services.Assets;

namespace Korvane.Services;

/// <summary>One version of the content, as far as the game server needs it: its files by path, and its game data.</summary>
sealed record Edition(string? Version)
{
    const int KeyLength = 12;

    public MasterDataManager? Tables { get; private init; }

    /// <summary>Those of its files that the builder's folder lacks, by their path on the server.</summary>
    public Dictionary<string, byte[]> OwnFiles { get; private init; } = [];

    JsonNode? Catalogue { get; init; }
    Dictionary<string, string> RawNames { get; init; } = [];

    /// <summary>What the builder has written. A version that cannot be read has no files and no tables.</summary>
    public static Edition Read(string folder, string? version)
    {
        if (version is null || SafeFile.ReadOrNull(Path.Combine(folder, ContentNames.IndexPrefix, version)) is not { } json)
            return new(version);
        try
        {
            var catalogue = JsonNode.Parse(json);
            var pack = PackEntry(catalogue) is { } entry
                && SafeFile.ReadOrNull(Path.Combine(folder, ContentNames.ScrambledAssetPrefix, NameOf(entry))) is { } scrambled
                ? new Cryption().Decrypt(scrambled)
                : null;
            return new(version)
            {
                Catalogue = catalogue,
                RawNames = Entries(catalogue, "raws").ToDictionary(PathOf, NameOf, StringComparer.OrdinalIgnoreCase),
                Tables = pack is null ? null : MasterDataManager.Load(pack),
            };
        }
        catch (Exception exception) when (exception is JsonException or CryptographicException or InvalidDataException)
        {
            Log.Warning($"The local services cannot read content version {version}: {exception.Message}");
            return new(version);
        }
    }

    /// <summary>A further version, which differs from this one only in its game data.</summary>
    public Edition WithGameData(byte[] pack)
    {
        if (Catalogue?.DeepClone() is not { } catalogue || PackEntry(catalogue) is not { } entry)
            return this;
        var (key, scrambled) = (Convert.ToHexStringLower(SHA256.HashData(pack))[..KeyLength], new Cryption().Encrypt(pack));
        var builtName = NameOf(entry);
        var (version, name) = ($"{Version}-{key}", builtName[..(builtName.LastIndexOf('_') + 1)] + key + Path.GetExtension(builtName));
        (catalogue["version"], entry["n"], entry["s"]) = (version, name, scrambled.Length);
        return this with
        {
            Version = version,
            Catalogue = catalogue,
            Tables = MasterDataManager.Load(pack),
            OwnFiles = new()
            {
                [ContentNames.IndexPrefix + version] = Encoding.UTF8.GetBytes(catalogue.ToJsonString()),
                [ContentNames.ScrambledAssetPrefix + name] = scrambled,
            },
        };
    }

    public string? RawFileOf(string path) => RawNames.TryGetValue(path, out var name) ? ContentNames.RawAssetPrefix + name : null;

    static JsonNode? PackEntry(JsonNode? catalogue) => Entries(catalogue, "scrambles")
        .FirstOrDefault(entry => PathOf(entry).Equals(MasterDataHelper.PackedAllDataPath, StringComparison.OrdinalIgnoreCase));

    static IEnumerable<JsonNode> Entries(JsonNode? catalogue, string list) => catalogue?[list]?.AsArray().OfType<JsonNode>() ?? [];

    static string PathOf(JsonNode entry) => $"{entry["p"]}";

    static string NameOf(JsonNode entry) => $"{entry["n"]}";
}

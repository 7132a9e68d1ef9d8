using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Korvane.Painter;

/// <summary>How one picture is made.</summary>
/// <param name="Path">The asset path that the game asks for.</param>
/// <param name="Sources">The painter's files and folders that it depends on, besides the paint box.</param>
/// <param name="Subject">Whatever else decides the picture, such as a performer's look; it is compared as text.</param>
public sealed record Recipe(string Path, string[] Sources, object? Subject, Func<Painting> Paint)
{
    static readonly string[] Files = [.. typeof(Recipe).Assembly.GetManifestResourceNames().Order(StringComparer.Ordinal)];
    static readonly ConcurrentDictionary<string, string> Hashes = [];

    /// <summary>Changes whenever the picture might.</summary>
    public string Key => $"{Path} {Subject} {string.Join(' ', Sources.Append("paint").Distinct().Select(HashOf))}";

    static string HashOf(string source) =>
        Hashes.GetOrAdd(
            source,
            _ =>
            {
                string[] files = [.. Files.Where(file => file.Replace('\\', '/').StartsWith(source, StringComparison.Ordinal))];
                if (files.Length == 0)
                    throw new FileNotFoundException($"A recipe names the source {source}, which the painter does not have");
                var text = string.Concat(
                    files.Select(file => new StreamReader(typeof(Recipe).Assembly.GetManifestResourceStream(file)!).ReadToEnd()));
                return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..16];
            });
}

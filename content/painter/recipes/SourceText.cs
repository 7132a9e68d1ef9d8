/*
 * Reads the painter's own code, embedded as resources, so that a recipe's key can follow the code
 * that paints it. Of returns the hash and the quoted names of a file or folder, reading it on
 * first use and keeping it for as long as the program runs. Recipe uses the hash for its key and
 * the names to find out which icons a picture needs.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Korvane.Painter;

/// <summary>A file or folder of the painter's own code.</summary>
/// <param name="Names">The words that it quotes, and the classes of icons that it calls.</param>
sealed partial record SourceText(string Hash, string[] Names)
{
    /// <summary>
    /// In ordinal order, so that the joined text and its hash are the same on every machine.
    /// </summary>
    static readonly string[] Files = [.. typeof(Recipe).Assembly.GetManifestResourceNames().Order(StringComparer.Ordinal)];
    static readonly ConcurrentDictionary<string, SourceText> Known = [];

    /// <summary>
    /// Takes "gem" in quotes but not "posters/MenuArt.cs", whose slash and dot are no word
    /// characters.
    /// </summary>
    [GeneratedRegex("""(?<=")\w+(?=")|\b\w+Icons(?=\.)""")]
    private static partial Regex Name { get; }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word { get; }

    /// <summary>
    /// Two threads may both read a source that is new, but they get equal results and one is kept.
    /// </summary>
    public static SourceText Of(string source) => Known.GetOrAdd(source, Read);

    public static IEnumerable<string> WordsOf(string text) => Word.Matches(text).Select(match => match.Value);

    static SourceText Read(string source)
    {
        // Compares only the beginning, so "marks" takes in marks/Masks.cs and the rest of that
        // folder.
        string[] files = [.. Files.Where(file => file.Replace('\\', '/').StartsWith(source, StringComparison.Ordinal))];
        if (files.Length == 0)
            throw new FileNotFoundException($"A recipe names the source {source}, which the painter does not have");
        var text = string.Concat(
            files.Select(file => new StreamReader(typeof(Recipe).Assembly.GetManifestResourceStream(file)!).ReadToEnd()));
        // Sixteen hex digits are the first 8 bytes of the hash.
        return new(
            Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..16],
            [.. Name.Matches(text).Select(match => match.Value).Distinct()]);
    }
}

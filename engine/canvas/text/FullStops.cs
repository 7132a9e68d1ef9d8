using System.Text.RegularExpressions;

namespace Korvane.Engine;

/// <summary>Keeps a sentence from ending twice when it ends with a name like "Mira &amp; Co."</summary>
public static partial class FullStops
{
    [GeneratedRegex(@"[.?!…。？！](</[^>]*>)*$")]
    private static partial Regex OwnEnd { get; }

    /// <summary>The pattern without the full stop behind <c>{place}</c>, if the words that go there bring an end of their own.</summary>
    public static string LeaveTo(string words, string pattern, string place) => OwnEnd.IsMatch(words)
        ? Regex.Replace(pattern, $@"(?<=\{{{place}\}}(</[^>]*>)*)(\.(?![.\w])|。)", "")
        : pattern;
}

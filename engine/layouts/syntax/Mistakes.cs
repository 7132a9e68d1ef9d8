/*
 * Gathers complaints with their places and turns them into sorted lines of text. Lists can be
 * merged in any order, since ToList does the sorting. Meant and MeantOrAll touch no list: they
 * build a message suffix from the edit distance to known words.
 */
namespace Korvane.Engine.Compiling;

/// <summary>Everything that is wrong, collected so that it can be told at once.</summary>
sealed class Mistakes
{
    readonly List<(Place Place, string What)> all = [];

    public int Count => all.Count;

    /// <summary>" (color?)" for the known word that was probably meant, or nothing.</summary>
    public static string Meant(string word, IEnumerable<string> known)
    {
        var lower = word.ToLowerInvariant();
        // One edit for up to five letters, two for six to eleven; the length check below drops
        // hopeless words before the costlier distance.
        var allowed = 1 + word.Length / 6;
        // A word wrong only in case passes at distance 0; on a tie the earlier known word wins.
        var nearest = known.Where(other => other != word && Math.Abs(other.Length - word.Length) <= allowed)
            .Select(other => (Word: other, Distance: Distance(lower, other.ToLowerInvariant())))
            .Where(other => other.Distance <= allowed)
            .OrderBy(other => other.Distance)
            .FirstOrDefault().Word;
        return nearest is null ? "" : $" ({nearest}?)";
    }

    /// <summary>The word that was probably meant, or else what there is to choose from.</summary>
    public static string MeantOrAll(string word, IEnumerable<string> known)
    {
        List<string> all = [.. known.Distinct()];
        return Meant(word, all) is [_, ..] meant ? meant : all.Count > 0 ? $" (there are: {string.Join(' ', all.Take(40))})" : "";
    }

    public void Add(Place place, string what) => all.Add((place, what));

    public void Add(Mistakes others) => all.AddRange(others.all);

    /// <summary>
    /// Equal lines appear once here, though Count includes each.
    /// </summary>
    public List<string> ToList() =>
    [
        .. all.OrderBy(mistake => mistake.Place.File.Name, StringComparer.Ordinal)
            .ThenBy(mistake => (mistake.Place.Row, mistake.Place.Column))
            .Select(mistake => $"{mistake.Place.File.Name}:{mistake.Place.Row}:{mistake.Place.Column}: {mistake.What}")
            .Distinct(),
    ];

    /// <summary>
    /// Levenshtein distance in a single row: colr to color gives 1.
    /// </summary>
    static int Distance(string first, string second)
    {
        var row = Enumerable.Range(0, second.Length + 1).ToArray();
        for (var i = 1; i <= first.Length; i++)
        {
            // The diagonal cell, saved before the row is overwritten.
            var corner = row[0]++;
            for (var j = 1; j <= second.Length; j++)
                (corner, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, corner + (first[i - 1] == second[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}

/*
 * Scores a place in a text by adding up the weights of the runs of one to three letters around it;
 * a phrase begins there if the sum passes half of all weights together. The weights are read once
 * from a resource, and found by a key made of offset and letters.
 */
using System.Globalization;

namespace Korvane.Engine;

/// <summary>Tells where a Japanese phrase begins, by learnt weights of the letters around a place.</summary>
static class Phrases
{
    const int Farthest = 3, Longest = 3;

    static readonly Dictionary<ulong, int> Weights = Load();
    /// <summary>
    /// Must stay below Weights, as static fields are set in the order they stand.
    /// </summary>
    static readonly int Total = Weights.Values.Sum();

    public static bool BeginsAt(ReadOnlySpan<char> text, int index)
    {
        var score = 0;
        for (var start = Math.Max(0, index - Farthest); start < Math.Min(index + Farthest, text.Length); start++)
        {
            for (var end = start + 1; end <= Math.Min(start + Longest, text.Length); end++)
                score += Weights.GetValueOrDefault(KeyOf(start - index, text[start..end]));
        }
        return score * 2 > Total;
    }

    static ulong KeyOf(int offset, ReadOnlySpan<char> letters)
    {
        // Offset -2 becomes 1, and each letter then takes 16 bits, so a fourth would push the
        // offset out.
        var key = (ulong)(offset + Farthest);
        foreach (var letter in letters)
            key = (key << 16) | letter;
        return key;
    }

    static Dictionary<ulong, int> Load()
    {
        using var reader = new StreamReader(typeof(Phrases).Assembly.GetManifestResourceStream("phrases/weights.tsv")!);
        var weights = new Dictionary<ulong, int>();
        while (reader.ReadLine() is { } line)
        {
            if (line.Split('\t') is [var offset, var letters, var weight])
                weights.Add(KeyOf(Number(offset), letters), Number(weight));
        }
        return weights;
    }

    static int Number(string digits) => int.Parse(digits, CultureInfo.InvariantCulture);
}

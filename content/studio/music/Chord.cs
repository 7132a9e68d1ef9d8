using System.Text.RegularExpressions;

namespace Korvane.Studio;

/// <param name="Root">Half tones above C, like <paramref name="Low"/>, which the bass plays.</param>
/// <param name="Tones">Half tones above the root: itself, its third, its fifth, and perhaps one more.</param>
sealed partial record Chord(int Root, int[] Tones, int Low)
{
    const int LowestBassPitch = 28;
    const int WidestGap = 9;

    static readonly string[] Numerals = ["I", "II", "III", "IV", "V", "VI", "VII"];

    [GeneratedRegex(@"^(?<bend>[#b]?)(?<numeral>[IViv]+)(?<kind>o7|h7|o|\+|M7|7|6|9|s4)?(?:/(?<bass>[#b]?[1-7]))?$")]
    private static partial Regex Symbol { get; }

    /// <summary>A chord by its step of the scale: capital letters for a major third, small ones for a minor third.</summary>
    public static Chord Parse(string word, Key key)
    {
        var parts = Symbol.Match(word).Groups;
        var numeral = parts["numeral"].Value;
        if (Array.IndexOf(Numerals, numeral.ToUpperInvariant()) + 1 is not (> 0 and var step))
            throw new FormatException($"There is no chord {word}.");
        var (root, third) = (key.Pitch(parts["bend"].Value + step, 4) % 12, char.IsUpper(numeral[0]) ? 4 : 3);
        int[] tones = parts["kind"].Value switch
        {
            "7" => [0, third, 7, 10],
            "M7" => [0, third, 7, 11],
            "6" => [0, third, 7, 9],
            "9" => [0, third, 10, 14],
            "s4" => [0, 5, 7],
            "o" => [0, 3, 6],
            "o7" => [0, 3, 6, 9],
            "h7" => [0, 3, 6, 10],
            "+" => [0, 4, 8],
            _ => [0, third, 7],
        };
        return new(root, tones, parts["bass"].Success ? key.Pitch(parts["bass"].Value, 4) % 12 : root);
    }

    public bool Has(int pitch) => Tones.Any(tone => (Root + tone - pitch) % 12 == 0);

    /// <summary>Root, third or fifth (R, T, F) for the bass. It stays near its centre; the fifth lies below where there is room.</summary>
    public int Bass(char letter, int centre)
    {
        var low = FirstFrom(centre - 7, Low);
        if (letter == 'R')
            return low;
        var above = FirstFrom(low, Root + Tones[letter == 'T' ? 1 : 2]);
        return letter == 'T' || above - 12 < LowestBassPitch ? above : above - 12;
    }

    /// <summary>How a player holds it. Voices lead themselves: the least movement from the chord before wins.</summary>
    public int[] Voicing(int voices, double centre, int[]? before) =>
        Grips([], [.. Enumerable.Range((int)centre - 11, 23).Where(Has)], voices)
            .MinBy(grip => Awkwardness(grip, centre) + Movement(before, grip))
        ?? throw new FormatException($"A chord cannot be held with {voices} voices.");

    static int FirstFrom(int pitch, int tone) => pitch + ((tone - pitch) % 12 + 12) % 12;

    static IEnumerable<int[]> Grips(int[] lower, int[] pitches, int voices) => lower.Length == voices
        ? [lower]
        : pitches.Where(pitch => lower is [] || pitch - lower[^1] is > 0 and <= WidestGap)
            .SelectMany(pitch => Grips([.. lower, pitch], pitches, voices));

    double Awkwardness(int[] grip, double centre)
    {
        var heard = grip.Select(pitch => (pitch - Root) % 12).ToHashSet();
        return Math.Abs(grip.Average() - centre) * .8
            + (heard.Count < Math.Min(grip.Length, Tones.Length) ? 6 : 0)
            + (heard.Contains(0) ? 0 : 5)
            + (heard.Contains(Tones[1]) ? 0 : 30)
            + (Tones.Length > 3 && !heard.Contains(Tones[3] % 12) ? 12 : 0)
            + grip.Zip(grip[1..], (lower, upper) => (upper - lower) switch { 1 => 9, 2 => 2, _ => 0 }).Sum();
    }

    /// <summary>Parallel fifths and octaves count as movement too.</summary>
    static int Movement(int[]? before, int[] grip) => before is null ? 0 : grip.Index().Sum(voice =>
        Math.Abs(voice.Item - before[voice.Index]) + 3 * Enumerable.Range(0, voice.Index).Count(lower =>
            (voice.Item - grip[lower]) % 12 is (0 or 7) and var interval
            && (before[voice.Index] - before[lower]) % 12 == interval && voice.Item != before[voice.Index]));
}

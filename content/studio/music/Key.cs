namespace Korvane.Studio;

/// <param name="Tonic">Half tones above C.</param>
sealed record Key(int Tonic, int[] Scale)
{
    static readonly string[] Tonics = ["C", "Db", "D", "Eb", "E", "F", "Gb", "G", "Ab", "A", "Bb", "B"];

    public static Key Parse(string tonic, string mode) => new(
        Array.IndexOf(Tonics, tonic) is >= 0 and var halfTones ? halfTones : throw new FormatException($"There is no key of {tonic}."),
        mode switch
        {
            "major" => [0, 2, 4, 5, 7, 9, 11],
            "minor" => [0, 2, 3, 5, 7, 8, 10],
            "dorian" => [0, 2, 3, 5, 7, 9, 10],
            _ => throw new FormatException($"There is no mode called {mode}."),
        });

    public int TonicIn(int octave) => 12 * (octave + 1) + Tonic;

    /// <summary>The pitch of a step of the scale, written like 3, #7, or 5' and 5, for the octaves above and below.</summary>
    public int Pitch(string step, int octave)
    {
        var bend = step[0] switch { '#' => 1, 'b' => -1, _ => 0 };
        return TonicIn(octave + step.Count('\'') - step.Count(',')) + Scale[step[Math.Abs(bend)] - '1'] + bend;
    }

    public int StepAbove(int pitch) => Enumerable.Range(pitch + 1, 12).First(above => Scale.Contains((above - Tonic) % 12));
}

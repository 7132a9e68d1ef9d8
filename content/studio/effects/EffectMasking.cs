namespace Korvane.Studio;

/// <summary>Holds effects against the music that they sound over: in its best third of an octave, each must stand out.</summary>
public sealed class EffectMasking(IEnumerable<Recording> music, double musicLevel)
{
    const double LeastDecibels = 6;

    /// <summary>The highest thirds are left out, because hiss alone does not make an effect.</summary>
    const int Bands = 19;

    readonly double[][] usualPowers = [.. music.Select(piece => UsualPower(Ogg.Decode(piece.Ogg), musicLevel))];

    /// <exception cref="InvalidDataException">The effect would drown.</exception>
    public void Check(string name, Recording effect)
    {
        var sound = Ogg.Decode(effect.Ogg);
        double[][] moments =
            [.. Enumerable.Range(0, Math.Max(1, sound.Length / 1024)).Select(moment => Fourier.Thirds(sound, 700 + moment * 1024))];
        var over = 10 * Math.Log10(usualPowers.Min(usual => moments.Max(moment => moment.Zip(usual, (own, music) => own / music).Max())));
        Rules.Require(over >= LeastDecibels, $"The effect {name} stands only {over:0} dB over the music.");
    }

    /// <summary>For each band, the power that two of three moments stay under.</summary>
    static double[] UsualPower(Clip piece, double level)
    {
        double[][] moments = [.. Enumerable.Range(20, 200).Select(moment => Fourier.Thirds(piece, piece.Length / 230 * moment))];
        return [.. Enumerable.Range(0, Bands)
            .Select(band => moments.Select(moment => moment[band]).Order().ElementAt(130) * level * level)];
    }
}

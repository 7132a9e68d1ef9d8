namespace Korvane.Studio;

/// <summary>A skin or a piece of metal: partials that fall a little in pitch, by the share <paramref name="Drop"/>.</summary>
sealed record DrumBody(double Hertz, double RingSeconds, double[] Ratios, double Drop = 0);

/// <summary>The noise of a hit. Several bursts make hands or boots.</summary>
sealed record DrumNoise(double Level, double Hertz, double Quality, double RingSeconds, double RiseSeconds = .0005, int Bursts = 1);

/// <summary>One thing to hit.</summary>
sealed record Drum(DrumBody? Body, DrumNoise Noise, double Pan, double Volume)
{
    /// <param name="tune">A factor for the body's pitch.</param>
    public float[] Hit(double level, Dice dice, double tune = 1)
    {
        var noiseSeconds = Noise.RingSeconds * 7 + Noise.RiseSeconds + Noise.Bursts * .012;
        var sound = new float[Frames(Math.Max((Body?.RingSeconds ?? 0) * 1.4, noiseSeconds) + .01)];
        tune *= 1 + dice.Spread(.008);
        if (Body is not null)
            AddBody(sound, Body with { Hertz = Body.Hertz * tune }, level, dice);
        AddNoise(sound, level, dice);
        return sound;
    }

    void AddBody(float[] sound, DrumBody body, double level, Dice dice)
    {
        var phases = Array.ConvertAll(body.Ratios, _ => dice.Next() * .1);
        var turns = 0.0;
        for (var frame = 0; frame < sound.Length; frame++)
        {
            var (time, sum) = (Seconds(frame), 0.0);
            turns += body.Hertz * (1 + body.Drop * level * Math.Exp(-time / .028)) / Rate;
            for (var mode = 0; mode < phases.Length && body.Hertz * body.Ratios[mode] < Instrument.HighestHertz; mode++)
            {
                var decay = Math.Exp(-time * 6.9 / body.RingSeconds * (1 + mode * .55)) / (1 + mode * (1.6 - level));
                sum += Math.Sin(Math.Tau * (turns * body.Ratios[mode] + phases[mode])) * decay;
            }
            sound[frame] += (float)(sum * level * Math.Min(1, time / .0008) * Volume);
        }
    }

    void AddNoise(float[] sound, double level, Dice dice)
    {
        var band = Filter.Band(Noise.Hertz * (.8 + .3 * level), Noise.Quality);
        var (gap, gain) = (.009 + .004 * dice.Next(), Noise.Level * 2.2 * Math.Pow(level, 1.3) * Volume);
        for (var frame = 0; frame < sound.Length; frame++)
        {
            var burst = Math.Min(Noise.Bursts - 1, Math.Floor(Seconds(frame) / gap));
            var time = Seconds(frame) - burst * gap;
            var shape = time < Noise.RiseSeconds
                ? Math.Sin(time / Noise.RiseSeconds * Math.PI / 2)
                : Math.Exp(-(time - Noise.RiseSeconds) / (burst < Noise.Bursts - 1 ? .004 : Noise.RingSeconds));
            sound[frame] += (float)(band.Run(dice.Spread()) * shape * gain);
        }
    }
}

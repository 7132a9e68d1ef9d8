namespace Korvane.Studio;

/// <summary>The wooden hall that everything is played in: a few early walls, then noise whose high part dies away first.</summary>
static class Room
{
    const int Walls = 9;

    static readonly (double Hertz, double Seconds)[] Ringing =
        [(160, 1.5), (320, 1.55), (640, 1.5), (1280, 1.35), (2560, 1.05), (5120, .7), (9000, .45)];

    /// <summary>What the room answers, without the sound itself.</summary>
    public static Clip Reverberate(Clip sound, double size)
    {
        var answer = new Clip(
            Fourier.Convolve(sound.Left, Response(size, new Dice(701))), Fourier.Convolve(sound.Right, Response(size, new Dice(702))));
        answer.Apply(Filter.High(190), Filter.HighShelf(6000, -3));
        return answer;
    }

    /// <summary>Moves a part to its place: the nearer ear hears it louder and earlier, and far players are duller.</summary>
    public static Clip Place(Clip part, double pan, double far)
    {
        var (left, right) = Pan(pan);
        var late = part.Cut(-Frames(Math.Abs(pan) * .0004), part.Length);
        var placed = new Clip(Scale((pan > 0 ? late : part).Left, left), Scale((pan < 0 ? late : part).Right, right));
        placed.Apply(Filter.HighShelf(4500, -5 * far));
        return placed;
    }

    static float[] Response(double size, Dice dice)
    {
        var response = new float[Frames(1.9 * size + .1)];
        foreach (var (hertz, ringSeconds) in Ringing)
        {
            var (first, second, level) = (Filter.Band(hertz, 1.2), Filter.Band(hertz, 1.2), .05 * Math.Sqrt(640 / hertz));
            for (var frame = 0; frame < response.Length; frame++)
            {
                var (time, noise) = (Seconds(frame) - .018, second.Run(first.Run(dice.Spread())));
                if (time > 0)
                    response[frame] +=
                        (float)(noise * level * Math.Exp(-6.9 * time / (ringSeconds * size)) * Math.Min(1, time / (.03 * size)));
            }
        }
        for (var wall = 0; wall < Walls; wall++)
        {
            var time = (.009 + .0065 * wall * (1 + dice.Spread(.35))) * size;
            for (var frame = 0; frame < 12; frame++)
                response[Frames(time) + frame] += (float)(dice.Sign() * .075 * Math.Exp(-time * 22 / size - frame / 4.0));
        }
        return Scale(response, 1 / Math.Sqrt(response.Sum(value => value * value)));
    }

    static float[] Scale(float[] sound, double gain) => Array.ConvertAll(sound, value => (float)(value * gain));
}

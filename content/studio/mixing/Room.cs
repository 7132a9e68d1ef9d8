using System.Collections.Concurrent;
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>The wooden hall that everything is played in: a few early walls, then noise whose high part dies away first.</summary>
static class Room
{
    const int Walls = 9;

    static readonly (double Hertz, double Seconds)[] Ringing =
        [(160, 1.5), (320, 1.55), (640, 1.5), (1280, 1.35), (2560, 1.05), (5120, .7), (9000, .45)];

    static readonly ConcurrentDictionary<double, Lazy<Clip>> Responses = new();

    /// <summary>How long it answers after the last sound.</summary>
    public static double RingSeconds(double size) => 1.9 * size + .1;

    /// <summary>Leaves only what the room answers to a sound.</summary>
    public static void Reverberate(Clip sound, double size)
    {
        Fourier.Convolve(sound, Responses.GetOrAdd(size, static size => new(() =>
            new Clip(Response(size, new Dice(701)), Response(size, new Dice(702))))).Value);
        sound.Apply(Filter.High(190), Filter.HighShelf(6000, -3));
    }

    /// <summary>Moves a part to its place: the nearer ear hears it louder and earlier, and far players are duller.</summary>
    public static void Place(Clip part, double gain, double pan, double far)
    {
        var (late, farSide) = (Frames(Math.Abs(pan) * .0004), pan > 0 ? part.Left : part.Right);
        Array.Copy(farSide, 0, farSide, late, farSide.Length - late);
        Array.Clear(farSide, 0, late);
        var ((left, right), shelf) = (Pan(pan), Filter.HighShelf(4500, -5 * far));
        for (var frame = 0; frame < part.Length; frame++)
            part[frame] = shelf.Run(part[frame] * Vector128.Create(left * gain, right * gain));
    }

    static float[] Response(double size, Dice dice)
    {
        var response = new float[Frames(RingSeconds(size))];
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
        var scale = 1 / Math.Sqrt(response.Sum(value => value * value));
        return Array.ConvertAll(response, value => (float)(value * scale));
    }
}

/*
 * Works out the loudness of each partial from its number, its frequency and the force of playing.
 * The constructor samples the body's resonances into a table once, and Fill then combines that
 * table with a slope that depends on force. Fill changes no field, so the reeds of a phrase can
 * share one object.
 */
using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>How strong each partial of a <see cref="Tone"/> is.</summary>
sealed class ToneColour(Tone tone)
{
    public const int MostPartials = 60;

    const int StepsPerOctave = 48;
    const double LowestHertz = 20;

    static readonly double[] OctavesAbove = [.. Enumerable.Range(1, MostPartials).Select(partial => Math.Log2(partial))];

    readonly double evenGain = Gain(-tone.Hollowness);

    /// <summary>
    /// Covers ten octaves up from 20 Hz. The top falls off smoothly, about 3 dB down at TopHertz
    /// and 15 dB an octave above.
    /// </summary>
    readonly double[] body =
    [
        .. Enumerable.Range(0, 10 * StepsPerOctave).Select(step => LowestHertz * Math.Pow(2, (double)step / StepsPerOctave)).Select(hertz =>
            Gain(-10 * Math.Log10(1 + Math.Pow(hertz / tone.TopHertz, 5))
                + tone.Body.Sum(peak => peak.Decibels * Math.Exp(-Math.Pow(Math.Log2(hertz / peak.Hertz) / peak.Octaves, 2))))),
    ];

    /// <summary>Fills <paramref name="partials"/>, the ground tone first. The harder it is played, the brighter it is.</summary>
    public void Fill(Span<float> partials, double hertz, double force)
    {
        // Turns decibels per octave into an exponent, as 6.02 dB is a factor of two. With the
        // default tilts, force .5 gives 8 + 6 * .45 = 10.7 dB; from about .91 upwards only Tilt is
        // left.
        var slope = (tone.Tilt + tone.SoftTilt * (1 - Math.Min(1, force * 1.1))) / 6.02 * Math.Log(2);
        var groundOctave = Math.Log2(hertz / LowestHertz);
        Span<double> tilted = stackalloc double[MostPartials];
        for (var partial = 0; partial < MostPartials; partial += Vector256<double>.Count)
            Vector256.Exp(Vector256.Create(OctavesAbove, partial) * -slope).CopyTo(tilted[partial..]);
        for (var partial = 0; partial < partials.Length; partial++)
        {
            // The third partial of 440 Hz lies 6.04 octaves above 20 Hz, so it reads step 290.
            // Frequencies outside the table take its nearest end.
            var step = Math.Clamp((int)((groundOctave + OctavesAbove[partial]) * StepsPerOctave), 0, body.Length - 1);
            partials[partial] = (float)(tilted[partial] * (partial % 2 == 0 ? 1 : evenGain) * body[step]);
        }
    }
}

using System.Runtime.Intrinsics;

namespace Korvane.Studio;

/// <summary>The usual second-order filters, with the usual letters for their coefficients. A copy of an unused one starts afresh.</summary>
struct Filter(double b0, double b1, double b2, double a0, double a1, double a2)
{
    const double Flat = .707;

    // The first two answer to what came before the output, so that no frame waits for the output of the last one.
    readonly double b1 = (b1 - a1 * b0 / a0) / a0, b2 = (b2 - a2 * b0 / a0) / a0, b0 = b0 / a0, a1 = a1 / a0, a2 = a2 / a0;
    Vector128<double> next, afterNext;

    public static Filter Low(double hertz, double quality = Flat)
    {
        var (cosine, alpha) = At(hertz, quality);
        return new((1 - cosine) / 2, 1 - cosine, (1 - cosine) / 2, 1 + alpha, -2 * cosine, 1 - alpha);
    }

    public static Filter High(double hertz)
    {
        var (cosine, alpha) = At(hertz, Flat);
        return new((1 + cosine) / 2, -1 - cosine, (1 + cosine) / 2, 1 + alpha, -2 * cosine, 1 - alpha);
    }

    public static Filter Band(double hertz, double quality)
    {
        var (cosine, alpha) = At(hertz, quality);
        return new(alpha, 0, -alpha, 1 + alpha, -2 * cosine, 1 - alpha);
    }

    public static Filter Peak(double hertz, double decibels, double quality)
    {
        var (cosine, alpha) = At(hertz, quality);
        var gain = Gain(decibels / 2);
        return new(1 + alpha * gain, -2 * cosine, 1 - alpha * gain, 1 + alpha / gain, -2 * cosine, 1 - alpha / gain);
    }

    public static Filter HighShelf(double hertz, double decibels)
    {
        var (cosine, alpha) = At(hertz, Flat);
        var gain = Gain(decibels / 2);
        var (above, below, slope) = (gain + 1 + (gain - 1) * cosine, gain + 1 - (gain - 1) * cosine, 2 * Math.Sqrt(gain) * alpha);
        return new(
            gain * (above + slope), -2 * gain * (gain - 1 + (gain + 1) * cosine), gain * (above - slope),
            below + slope, 2 * (gain - 1 - (gain + 1) * cosine), below - slope);
    }

    public double Run(double input) => Run(Vector128.CreateScalar(input)).ToScalar();

    /// <summary>Runs both sides at once.</summary>
    public Vector128<double> Run(Vector128<double> input)
    {
        var output = b0 * input + next;
        (next, afterNext) = (b1 * input + afterNext - a1 * next, b2 * input - a2 * next);
        return output;
    }

    static (double Cosine, double Alpha) At(double hertz, double quality)
    {
        var (sine, cosine) = Math.SinCos(Math.Tau * Math.Min(hertz, Rate * .48) / Rate);
        return (cosine, sine / (2 * quality));
    }
}

/// <summary>A band filter whose pitch may change with every sample. It is in tune at any height.</summary>
struct SweptBand
{
    double band, low, tunedHertz, step;

    public double Run(double input, double hertz, double damping)
    {
        if (hertz != tunedHertz)
            (tunedHertz, step) = (hertz, Math.Tan(Math.PI * Math.Min(hertz, Rate * .48) / Rate));
        var output = (band + step * (input - low)) / (1 + step * (step + damping));
        band = 2 * output - band;
        low += 2 * step * output;
        return output;
    }
}

namespace Korvane.Studio;

/// <summary>From one unit of sound to another.</summary>
static class Units
{
    public const int Rate = 44100;

    public static int Frames(double seconds) => (int)Math.Round(seconds * Rate);

    public static double Seconds(double frames) => frames / Rate;

    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    public static double Decibels(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));

    /// <param name="pitch">Half tones; 60 is the middle C.</param>
    public static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>The gains of a place between left (-1) and right (+1), with equal power.</summary>
    public static (double Left, double Right) Pan(double pan)
    {
        var (sine, cosine) = Math.SinCos((pan + 1) * Math.PI / 4);
        return (cosine * Math.Sqrt(2), sine * Math.Sqrt(2));
    }

    public static double Between(double from, double to, double share) => double.Lerp(from, to, Math.Clamp(share, 0, 1));

    public static double Ease(double share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }

    public static double Number(string word) => double.Parse(word, System.Globalization.CultureInfo.InvariantCulture);
}

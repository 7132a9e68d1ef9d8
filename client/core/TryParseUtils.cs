using System.Globalization;

namespace Thandry.Services.Core;

/// <summary>Reads dates and numbers the same way on every device.</summary>
public static class TryParseUtils
{
    public const NumberStyles DefaultNumberStyles = NumberStyles.Float | NumberStyles.AllowThousands;
    public const DateTimeStyles DefaultDateTimeStyles = DateTimeStyles.None;

    static CultureInfo Culture => CultureInfo.InvariantCulture;

    /// <summary>Text with a zone gives that instant in local time; text without one gives the reading as written.</summary>
    public static DateTime ParseToDateTime(this string target) => DateTime.Parse(target, Culture, DefaultDateTimeStyles);

    public static bool TryParseToDateTime(this string? target, out DateTime result) =>
        DateTime.TryParse(target, Culture, DefaultDateTimeStyles, out result);

    public static DateTime ParseExactToDateTime(this string target, string format) => DateTime.ParseExact(target, format, Culture);

    public static float ParseToFloat(this string target) => float.Parse(target, DefaultNumberStyles, Culture);

    public static double ParseToDouble(this string target) => double.Parse(target, DefaultNumberStyles, Culture);

    public static bool TryParseToFloat(this string? target, out float result) =>
        float.TryParse(target, DefaultNumberStyles, Culture, out result);

    public static bool TryParseToDouble(this string? target, out double result) =>
        double.TryParse(target, DefaultNumberStyles, Culture, out result);
}

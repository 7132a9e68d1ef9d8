namespace Thandry.Services.Core;

/// <summary>Amounts as every screen writes them. The patterns come from the text table.</summary>
public static class NumberUtility
{
    const long Million = 1_000_000;
    const long Billion = 1_000_000_000;
    const string FormatSeparator = "format_separator";

    /// <summary>In full below a million, else in millions or billions.</summary>
    public static string ToRoundString(this long number) => GetRoundLocalizationKeyAndNumber(number, "");

    /// <inheritdoc cref="ToRoundString(long)"/>
    public static string ToRoundString(this int number) => ToRoundString((long)number);

    /// <summary>The short form in a pattern of the caller's, if one is given.</summary>
    public static string GetRoundLocalizationKeyAndNumber(long number, string? localizationKey)
    {
        (string Key, object Amount) rounded = number switch
        {
            < Million => (FormatSeparator, (object)number),
            < Billion => ("over_mega_format_separator", new RoundedAmount(number, OmitNumberOfDigits(number, 6, 2))),
            _ => ("over_giga_format_separator", new RoundedAmount(number, OmitNumberOfDigits(number, 9, 2))),
        };
        return LocalizationText.Format(string.IsNullOrEmpty(localizationKey) ? rounded.Key : localizationKey, rounded.Amount);
    }

    public static string ToDigitSeparatorString(this long number) => LocalizationText.Format(FormatSeparator, number);

    public static string ToDigitSeparatorString(this int number) => ToDigitSeparatorString((long)number);

    /// <summary>Cut, never rounded: 1,999,999 without six digits is 1.99.</summary>
    public static double OmitNumberOfDigits(long number, int digits, int decimalPlaces) =>
        Math.Floor(number / Math.Pow(10, digits - decimalPlaces)) / Math.Pow(10, decimalPlaces);

    public static string ToOrdinalSuffix(this int number) => number < 1 ? "" : (number % 100, number % 10) switch
    {
        (11 or 12 or 13, _) => "th",
        (_, 1) => "st",
        (_, 2) => "nd",
        (_, 3) => "rd",
        _ => "th",
    };
}

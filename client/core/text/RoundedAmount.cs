namespace Thandry.Services.Core;

/// <summary>In millions or billions, or with the format "万" as Japanese counts: by ten thousands and hundred millions.</summary>
readonly record struct RoundedAmount(long Number, double Shown) : IFormattable
{
    public string ToString(string? format, IFormatProvider? provider) => format is not "万" ? Shown.ToString(format, provider)
        : Number < 100_000_000 ? (Number / 10_000).ToString("#,0万", provider)
        : NumberUtility.OmitNumberOfDigits(Number, 8, 2).ToString("#,0.##億", provider);
}

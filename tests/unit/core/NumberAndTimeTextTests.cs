/*
 * Checks how amounts, time spans, waits and ordinals are written. The constructor installs a small
 * text table before each test, so the expected strings depend on these formats and not on the real
 * texts. Amounts and spans are cut down, whereas waits are rounded up.
 */
namespace Korvane.Tests;

public sealed class NumberAndTimeTextTests : EngineTest
{
    public NumberAndTimeTextTests() => GameData.Use(("texts", """
        key;en;ja
        format_separator;{0:#,0};{0:#,0}
        over_mega_format_separator;{0}M;{0:万}
        over_giga_format_separator;{0}B;{0:万}
        time_minutes;{0} min;{0} min
        time_hours;{0} h;{0} h
        time_days;{0} d;{0} d
        suffix_max_time;{0}+;{0}+
        """));

    /// <summary>
    /// Amounts below a million keep all digits. 1,999,999 is 199.99 times 万 and is cut to 199万;
    /// from a hundred million on the unit is 億.
    /// </summary>
    [Theory]
    [InlineData(-2_000_000, "-2,000,000", "-2,000,000")]
    [InlineData(999_999, "999,999", "999,999")]
    [InlineData(1_999_999, "1.99M", "199万")]
    [InlineData(999_999_999, "999.99M", "9.99億")]
    [InlineData(2_500_000_000, "2.5B", "25億")]
    public void AmountsAreCutNotRounded(long amount, string english, string japanese)
    {
        Assert.Equal(english, LocalizationText.In(LanguageType.english, () => amount.ToRoundString()));
        Assert.Equal(japanese, LocalizationText.In(LanguageType.japanese, () => amount.ToRoundString()));
    }

    /// <summary>
    /// Less than a minute, even a negative span, reads as 1 min, and more than 30 days stop at "30
    /// d+".
    /// </summary>
    [Theory]
    [InlineData("-2.03:20:00", "1 min")]
    [InlineData("00:59:59", "59 min")]
    [InlineData("23:59:00", "23 h")]
    [InlineData("30.23:00:00", "30 d")]
    [InlineData("31.00:00:00", "30 d+")]
    public void SpansShowTheirLargestUnit(string span, string expected) =>
        Assert.Equal(expected, TimeUtility.GetTimeString(TimeSpan.Parse(span)));

    /// <summary>
    /// A started unit counts in full: 28 minutes and 1 second say 29, but exactly 11 hours stay 11.
    /// </summary>
    [Theory]
    [InlineData("00:28:01", "29 min")]
    [InlineData("01:59:01", "2 h")]
    [InlineData("11:00:00", "11 h")]
    [InlineData("2.23:01:00", "3 d")]
    public void AWaitIsNeverLongerThanItSays(string wait, string said) =>
        Assert.Equal(said, TimeUtility.GetWaitString(TimeSpan.Parse(wait)));

    /// <summary>
    /// 0 has no suffix, and 12 and 111 take "th" despite their last digits.
    /// </summary>
    [Fact]
    public void Ordinals() =>
        Assert.Equal(",st,nd,rd,th,th,st,th", string.Join(',', new[] { 0, 1, 2, 3, 4, 12, 21, 111 }.Select(NumberUtility.ToOrdinalSuffix)));
}

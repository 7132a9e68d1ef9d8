/*
 * Pins the text that the string builder writes for integers, floats and format strings, including
 * texts read before a later insertion.
 */
namespace Korvane.Tests;

public sealed class UnsafeStringTests
{
    /// <summary>
    /// Padding counts digits without the sign, so -5 at 3 gives -005. long.MinValue has no positive
    /// counterpart in a long, so negating it before writing its digits would overflow.
    /// </summary>
    [Theory]
    [InlineData(-5, 3, "-005")]
    [InlineData(long.MinValue, 0, "-9223372036854775808")]
    [InlineData(7, 30, "000000000000000000000000000007")]
    public void WritesIntegers(long value, int padding, string expected)
    {
        var builder = new UnsafeStringBuilder(2);
        builder.Append(value, padding);
        Assert.Equal(expected, builder.ToString());
    }

    /// <summary>
    /// A positive precision fixes the number of decimals, while -6 leaves out trailing zeros.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 2, "1.50")]
    [InlineData(20f, -6, "20")]
    [InlineData(-0.25f, -6, "-0.25")]
    [InlineData(0.7f, 1, "0.7")]
    public void WritesFloats(float value, int precision, string expected)
    {
        var builder = new UnsafeStringBuilder(2);
        builder.Append(value, precision);
        Assert.Equal(expected, builder.ToString());
    }

    [Fact]
    public void FormatsAndInsertsWithoutChangingEarlierResults()
    {
        var builder = default(UnsafeStringBuilder);
        builder.AppendFormat("{0}:{1} {{0}}", 5, "灯");
        var first = builder.ToString();
        builder.Insert(1, "!");
        // The first text is compared after the insertion, so a string sharing the builder's buffer
        // would fail.
        Assert.Equal(("5:灯 {{0}}", "5!:灯 {{0}}"), (first, builder.ToString()));
        Assert.Throws<ArgumentException>(() => builder.AppendFormat("{10}", 1));
        Assert.Throws<ArgumentOutOfRangeException>(() => builder.AppendFormat("{1}", 1));
    }
}

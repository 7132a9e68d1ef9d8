/*
 * Pins down how the Properties bag turns link text into typed values, prints itself back as a
 * query and converts on reading.
 */
namespace Korvane.Tests;

public sealed class PropertiesTests
{
    /// <summary>
    /// 2147483648 is one above the largest int: alone it stays text, but in a list it makes the
    /// whole array long. An entry that is no number is dropped from a list of ints.
    /// </summary>
    [Theory]
    [InlineData("007", 7)]
    [InlineData("2147483648", "2147483648")]
    [InlineData("x%20y+z%e7%81%af", "x y z灯")]
    [InlineData("[1,x,3]", new[] { 1, 3 })]
    [InlineData("[2147483648,1]", new[] { 2147483648L, 1L })]
    [InlineData("[ a , b ]", new[] { "a", "b" })]
    [InlineData("[]", "[]")]
    public void QueryValuesAreTyped(string text, object expected)
    {
        var bag = new Properties();
        bag.Parse($"key={text}");
        Assert.IsType(expected.GetType(), bag["key"]);
        Assert.Equal(expected, bag["key"]);
    }

    [Fact]
    public void PrintsOnlyWhatALinkCanCarry()
    {
        var bag = new Properties { ["b"] = "a/b 灯", ["flag"] = true, ["id"] = 5L, ["a"] = new[] { 1, 2 }, ["day"] = DayOfWeek.Monday };
        // Keys come out sorted, and the bool, the long and the enum are left out.
        Assert.Equal("a=[1,2]&b=a%2fb+%e7%81%af", bag.ToString());
    }

    [Fact]
    public void ReadsDoNotConvertExceptBetweenIntAndEnum()
    {
        var bag = new Properties { ["n"] = 5, ["day"] = DayOfWeek.Monday, ["none"] = null };
        // Friday is 5 and Monday is 1, so int and enum convert both ways; null fits only a type
        // that can hold it.
        Assert.Equal((DayOfWeek.Friday, 1, null), (bag.Get<DayOfWeek>("n"), bag.Get<int>("day"), bag.Get<Vector2?>("none")));
        Assert.Throws<InvalidCastException>(() => bag.Get<long>("n"));
        Assert.Throws<InvalidCastException>(() => bag.Get<bool>("none"));
    }

    [Fact]
    public void TypedFacesShareOneBag()
    {
        var bag = new Properties { ["id"] = 1 };
        var (left, right) = (bag.As<Left>(), bag.As<Right>());
        left.Set("id", 2);
        Assert.Equal((2, 2), (right.Get<int>("id"), bag.Get<int>("id")));
    }

    sealed class Left : Properties;

    sealed class Right : Properties;
}

/*
 * Pins down the collection helpers by small examples: list edits, permutations, weighted choice,
 * chunks, pools and a pooled query chain. The list and array pools are reached through static
 * members, so their test takes back out what it put in. The chain test measures allocations only
 * after warming up.
 */
namespace Korvane.Tests;

using LinqEx;

public sealed class CollectionTests : EngineTest
{
    [Fact]
    public void EditsInPlace()
    {
        // The end is exclusive, and a negative end counts from the back: 2 to -1 of "abcde" is
        // "cd".
        Assert.Equal("bc", Letters("abcde").Sliced(1, 3).Join(""));
        Assert.Equal("cd", Letters("abcde").Sliced(2, -1).Join(""));
        Assert.Equal("abc", Letters("abacb").Unique().Join(""));
        Assert.Equal("bcb", Letters("abacb").Filter(letter => letter != 'a').Join(""));
        var window = Letters("a");
        // The tuple is built from left to right, so Join sees the list after 'a' has been pushed
        // out.
        Assert.Equal(('a', "xxx"), (window.Extrude(3, 'x'), window.Join("")));
    }

    [Theory]
    [InlineData("abc", "abc acb bac bca cab cba")]
    [InlineData("xxy", "xy xy yx")]
    [InlineData("xx", "")]
    public void Permutations(string letters, string expected) =>
        Assert.Equal(expected, string.Join(' ', Letters(letters).Permutation().Select(order => new string(order))));

    /// <summary>
    /// The positive weights add up to 8. Share 0 must skip the leading -1 and give 2, 0.5 lands at
    /// 4, past the 2 and within the 6, and 1 must not fall through to the closing 0.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(0.5f, 6)]
    [InlineData(1, 6)]
    public void WeightedChoiceAlwaysFindsAPositiveWeight(float share, int expected) =>
        Assert.Equal(expected, new[] { -1, 2, 6, 0 }.ChoiceAt(share, weight => weight));

    [Fact]
    public void ChunksEnd()
    {
        Assert.Equal([3, 3, 1], Letters("abcdefg").Chunks(3).Select(chunk => chunk.Count()));
        // Nothing enumerates the result, so the size has to be checked at the call itself.
        Assert.Throws<ArgumentOutOfRangeException>(() => Letters("a").Chunks(0));
    }

    [Fact]
    public void WhatIsReturnedTwiceIsHandedOutOnce()
    {
        var (list, array) = (ListPool<int>.Rent(), ArrayPool<int>.Rent(17));
        for (var i = 0; i < 2; i++)
        {
            list.Dispose();
            ArrayPool<int>.Return(array);
        }
        Assert.Equal((list, null), (ListPool<int>.RentOrNull(), ListPool<int>.RentOrNull()));
        // Asking for 100 must leave the smaller array in the pool, 5 gets it, and the third
        // request shows that the second return added no copy.
        Assert.Equal((null, array, null), (ArrayPool<int>.RentOrNull(100), ArrayPool<int>.RentOrNull(5), ArrayPool<int>.RentOrNull(5)));
    }

    [Fact]
    public void FrozenChainSortsStablyAndAllocatesNothingOnceWarm()
    {
        int[] numbers = [11, 2, 99, 13, 4];
        List<int> result = [];
        // Lets pools and cached delegates fill up before the allocation is measured.
        for (var i = 0; i < 20; i++)
            Chain();
        Assert.Equal(0, Allocation.Of(Chain));
        // The sort key is the tens digit: 2 and 4 share 0, 11 and 13 share 1, and both pairs keep
        // their input order. Only four numbers after many runs show that ToList replaces the old
        // content.
        Assert.Equal([2, 4, 11, 13], result);

        void Chain() => numbers.Freeze(disposing: true).Where(number => number < 50).OrderBy(number => number / 10).ToList(result);
    }

    [Fact]
    public void ComponentPoolReusesItsCopies()
    {
        var list = Layouts.Parse("Box\n  Text").Instantiate();
        var pool = new ComponentPool(list.GetBelow<Text>()!);
        var (first, second) = (pool.Get<Text>(), pool.Get<Text>());
        pool.ReturnAll();
        Assert.Same(first, pool.Get<Text>());
        // The reused copy moves to the end of the children, and the one not asked for again stays
        // inactive.
        Assert.Equal((first.Node, false), (list.Children[^1], second.Node.ActiveSelf));
    }

    static List<char> Letters(string letters) => [.. letters];
}

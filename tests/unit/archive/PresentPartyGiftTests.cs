/*
 * Checks how PresentPartyGift limits the presents chosen for a guest, by hand and automatically,
 * against the points still missing to the top rank and the number held.
 */
using Korvane.Town.PresentParty;

namespace Korvane.Tests;

public sealed class PresentPartyGiftTests
{
    /// <summary>
    /// 100 points are missing at 30 apiece: three give 90 with no excess, while a wish for ten
    /// stops at four, 120 points and 20 over.
    /// </summary>
    [Theory]
    [InlineData(3, 3, 0)]
    [InlineData(10, 4, 20)]
    public void APresentOvershootsByLessThanOneOfItsKind(int wanted, int taken, int excess)
    {
        var gift = new PresentPartyGift([new(1, pointUnit: 30, hasBonus: false, possession: 10)], currentPoint: 900, maxRankPoint: 1000);
        gift.Choose(gift.Items[0], wanted);
        Assert.Equal((taken, excess), (gift.Items[0].Quantity, gift.Excess));
    }

    /// <summary>
    /// With 100 points to fill, five favourites at 12 make 60 and four plain ones at 10 the rest.
    /// The long.MaxValue row would overflow if holdings were multiplied by points.
    /// </summary>
    [Theory]
    [InlineData(12, 5, 20, 5, 4)]
    [InlineData(30, 5, 20, 4, 0)]
    [InlineData(12, 2, 3, 2, 3)]
    [InlineData(12, long.MaxValue, long.MaxValue, 9, 0)]
    public void ChoosingForThePlayerSpendsFavouritesFirst(int likedPoints, long likedHeld, long plainHeld, int liked, int plain)
    {
        var gift = new PresentPartyGift([new(1, 10, false, plainHeld), new(2, likedPoints, true, likedHeld)], 0, maxRankPoint: 100);
        gift.SelectAutomatically();
        // The plain present goes in first but is expected second, so Items has to put the
        // favourite ahead.
        Assert.Equal([liked, plain], gift.Items.Select(item => item.Quantity));
    }
}

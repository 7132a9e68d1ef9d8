/*
 * Tests the marketplace: searching and buying, selling to the town, refused offers and the fee.
 * Requests go through Buy, Sell and Search, while goods and proceeds arrive as presents, so
 * Collect has to run before holdings are compared. Spare picks a unit that may be offered, and
 * Wait gives the town time to buy it.
 */
using Korvane.Services;
using Korvane.Town.Present;
using Korvane.Town.Scout;
using Pellox.Common;

namespace Korvane.Tests;

public sealed class TransferFairTests : PlayerTest
{
    /// <summary>
    /// Searched again at each access, so after a sale or a change of units it can return a
    /// different one.
    /// </summary>
    static UnitPlayerSubUnit Spare =>
        Units.First(unit => new ApplicableUnitModel(unit, false).State == CellState.Applicable && unit.IsAwakened);

    [Fact]
    public void PagesCoverTheBoardOnceThoughOneIsBoughtBetweenThem()
    {
        SignIn(Preset.Veteran);
        // The complete list is the yardstick for the pages. The board must fit in these 50, or the
        // two pages compared below could not match it.
        var whole = Search([], limit: 50).products;
        Assert.All(whole, product => Assert.True(
            MasterDataManager.Current.SubUnitAvatar.FirstOrDefault(product.sub_unit_avatar_id)!.WearableSubUnit!.IsAwaken,
            "whoever only gets a Small Flame could not be offered again"));
        var first = Search([], limit: 5);
        Assert.Equal(whole[5].id, Search(first.last_values, limit: 1).products.Single().id);
        // The last product of the first page is also where the next search continues, so buying it
        // shows that the position survives when its product is gone.
        var bought = first.products[^1];
        // One below the asked price is refused, so the request must carry the price the player was
        // shown.
        Assert.Equal(ErrorCodes.Impossible, Refused(Buy(bought, bought.price - 1)));
        Ask(Buy(bought, bought.price));
        Assert.Equal("Korvane.Marketplace.SoldOutError", Refused(Buy(bought, bought.price)));

        var rest = Search(first.last_values, limit: 50);
        Assert.Equal(whole.Select(product => product.id), first.products.Concat(rest.products).Select(product => product.id));
        Assert.Empty(rest.last_values);

        // Makes room first, so that the bought unit can be received from the presents.
        Services.Game.EditPlayer(ledger => ledger.Player.AddedTroupeRoom += 100);
        Collect();
        Assert.Contains(Units, unit => unit.character.token_id == bought.token_id && unit.character.avatar_id == bought.sub_unit_avatar_id);
        AssertBothSidesAgree();
    }

    /// <summary>
    /// A price of 100 less the fee of 10 leaves 90. At 100,000 the offer finds no buyer, so nothing
    /// arrives and it can still be cancelled.
    /// </summary>
    [Theory]
    [InlineData(100, 90)]
    [InlineData(100_000, 0)]
    public void TheTownsfolkBuyInTimeUnlessItIsFarTooDear(int price, int proceeds)
    {
        SignIn(Preset.Veteran);
        // Empties the presents first, so proceeds that were already waiting are not counted as
        // this sale's.
        Collect();
        var crated = ItemType.export_hime.ToPossession();
        Ask(Sell(Spare.id, price, fee: price / 10));
        var productId = Assert.Single(Ask(new MarketplaceTopRequest()).sale_info_list).product.id;
        Wait(TimeSpan.FromHours(12));
        Collect();
        Assert.Equal(crated + proceeds, ItemType.export_hime.ToPossession());
        var cancel = new MarketplaceCancelRequest { product_id = productId };
        if (proceeds > 0)
            Assert.Equal("Korvane.Marketplace.AlreadySoldError", Refused(cancel));
        else
            Ask(cancel);
        AssertBothSidesAgree();
    }

    [Fact]
    public void AnOfferIsChecked()
    {
        SignIn(Preset.Veteran);
        var inCast = Units.First(unit => unit.IsAwakened && AvatarThumbnailUtility.IsAssignedAnyDeck(unit.id, out _, out _));
        // The first two prices lie just outside the 100 and 100,000 accepted above and carry a
        // matching fee, so only the price is wrong. The third states 100 where a tenth of 999
        // rounds down to 99. The last two offer a unit in use by a deck and one that is not
        // awakened.
        MarketplaceSellRequest[] wrong =
        [
            Sell(Spare.id, 99, 9), Sell(Spare.id, 100_001, 10_000), Sell(Spare.id, 999, 100),
            Sell(inCast.id, 100, 10), Sell(Units.First(unit => !unit.IsAwakened).id, 100, 10),
        ];
        Assert.All(wrong, request => Refused(request));
    }

    [Theory]
    [InlineData("0.05", 999, 49)]
    [InlineData("0.35", 100, 35)]
    public void TheFeeIsWorkedOutInDecimals(string rate, int price, int fee)
    {
        // Fractions are dropped: 999 at 0.05 is 49.95 and gives 49. An exact result such as 100 at
        // 0.35 must stay 35 and not slip to 34.
        GameData.Use(("MarketplaceRate", $"Id;FeeRate\n1;{rate}"));
        Assert.Equal(fee, MasterDataManager.Current.MarketplaceRate[0].FeeOn(price));
    }

    static MarketplaceBuyRequest Buy(MarketplaceProduct product, int price) =>
        new() { product_id = product.id, price = price, sell_price_item_type = product.sell_price_item_type };

    static MarketplaceSellRequest Sell(int unitId, int price, int fee) =>
        new() { sell_player_sub_unit_id = unitId, sell_price = price, display_fee = fee, rate_id = 1 };

    MarketplaceSearchResponse Search(MarketplaceLastValue[] after, int limit) => Ask(new MarketplaceSearchRequest
    {
        last_values = after, limit = limit, sort_type = (int)MarketplaceSortType.price_desc,
    });

    /// <summary>
    /// Receives whatever the tab lists at this moment, so a caller that expects new parcels has to
    /// wait or trade first.
    /// </summary>
    void Collect()
    {
        const int Tab = (int)PresentTabType.Important;
        var parcels = Ask(new PresentListRequest { type = Tab }).presents;
        Ask(new PresentReceiveRequest { type = Tab, present_ids = [.. parcels.Select(parcel => parcel.id)] });
    }
}

/*
 * Plays the limited gacha by sending requests with Ask and expecting rejections with Refused. Tub
 * reads a tub's present state and Draw builds a request from it, so the loops here read the tub
 * again before another draw. Presets and EditPlayer decide what the player owns beforehand.
 */
using Korvane.Services;
using Pellox.Town.LimitedGacha;

namespace Korvane.Tests;

public sealed class TombolaTests : PlayerTest
{
    const int Umbrellas = 7, LostProperty = 8;

    /// <summary>
    /// At 5 coins a draw, 37 coins pay for 7, so the result is the smallest of most, 7 and left.
    /// Four coins pay for none, yet the count stays at 1. In the last row 1L &lt;&lt; 32 cut to an
    /// int would be 0 and give 1 instead of 10.
    /// </summary>
    [Theory]
    [InlineData(10, 37, 4, 4)]
    [InlineData(10, 37, 100, 7)]
    [InlineData(1, 37, 100, 1)]
    [InlineData(10, 4, 100, 1)]
    [InlineData(10, 1L << 32, 100, 10)]
    public void AButtonAsksForNoMoreThanCanBePaidAndDrawn(int most, long coins, int left, int expected)
    {
        SignIn(Preset.New);
        Me.money = coins;
        var unit = new LimitedGachaPaymentUnit
        {
            max_execute_count = most, redeeming_items = [new() { item_type = (int)ItemType.money, item_quantity = 5 }],
        };
        Assert.Equal(expected, new PaymentModel(unit, left).ExecuteCount);
    }

    [Fact]
    public void ATubGivesExactlyWhatItShowsAndThenTheNextComes()
    {
        SignIn(Preset.Mid);
        var shown = Ask(new LimitedGachaLineupRequest { limited_gacha_id = LostProperty }).lineups[0].normal_items;
        // ToList runs the two draws once and in order; left lazy, the query would draw again at
        // each enumeration.
        var answers = Enumerable.Range(0, 2).Select(_ => Ask(Draw(LostProperty))).ToList();

        Assert.Equal([false, true], answers.Select(answer => answer.is_reseted));
        Assert.Equal(
            shown.SelectMany(lot => Enumerable.Repeat(lot.item_id, lot.appear_count)).Order(),
            answers.SelectMany(answer => answer.reward_info_list).Select(reward => reward.gain_item.id).Order());
        AssertBothSidesAgree();
    }

    [Fact]
    public void TheDrumStopsAtTheLastTopPrizeAndOnlyThenMayTheTubBeLeft()
    {
        SignIn(Preset.Veteran);
        var (pennies, reset) = (Quantity(20), new LimitedGachaResetRequest { limited_gacha_id = Umbrellas });
        Refused(reset);

        List<LimitedGachaRewardInfo> drawn = [];
        while (Tub(Umbrellas) is { LineupId: 1, CanReset: false })
            drawn.AddRange(Ask(Draw(Umbrellas)).reward_info_list);

        Assert.True(drawn[^1].is_pickup);
        Assert.Equal(pennies - drawn.Count, Quantity(20));
        // Built before the reset, so it still describes lineup 1 and must fail once lineup 2 is in
        // place.
        var stale = Draw(Umbrellas);
        Assert.Equal(2, Ask(reset).gacha_detail.lineup_id);
        Refused(stale);
    }

    [Fact]
    public void NobodyDrawsASecondTimeForWhatThereIsOnlyOneOf()
    {
        var (sticker, soldByTheTown) = (new Goods(ItemType.stamp, 23, 1), new Goods(ItemType.stamp, 24, 1));
        SignIn(Preset.Veteran);
        var lots = Tub(Umbrellas).LeftCount;
        Services.Game.EditPlayer(ledger => ledger.Give(sticker, soldByTheTown, Goods.Item(20, 100)));
        SignIn();
        // Two stamps were given but one lot is gone, so just one of them counted against this tub.
        Assert.Equal(lots - 1, Tub(Umbrellas).LeftCount);
        while (Tub(Umbrellas) is { LineupId: 1, CanReset: false })
            Assert.DoesNotContain(Ask(Draw(Umbrellas)).reward_info_list, reward => reward.conversion_item.quantity > 0);

        var boxes = Ask(new GachaSharedBoxGachaDetailRequest { menu_group_id = 4 }).gacha_list[0].shared_boxes;
        Assert.Equal([soldByTheTown.Id], boxes.Where(box => box.current_count == box.max_count).Select(box => box.item_id));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(11)]
    [InlineData(int.MaxValue)]
    public void OddCountsAreRefused(int count)
    {
        SignIn(Preset.Veteran);
        // The price follows the count, so the two agree in the refused request. int.MaxValue *
        // 8000 wraps to -8000, which unchecked permits.
        var request = Draw(LostProperty);
        (request.execute_count, request.payment_item_info.item_quantity) = (count, unchecked(count * 8000));
        Refused(request);
    }

    LimitedGachaDetailModel Tub(int id) => new(Ask(new LimitedGachaListRequest()).gacha_list.First(tub => tub.limited_gacha_id == id));

    LimitedGachaExecuteRequest Draw(int id) => Tub(id).GetRequest(Tub(id).PaymentModels[^1], isStopEmptyPickup: true);
}

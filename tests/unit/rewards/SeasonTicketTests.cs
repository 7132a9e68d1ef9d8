/*
 * Tests the paid passes: the ladder with its timed offers, the monthly ticket's free refresh, the
 * badge of a new pass and the daily goods. OnOffer asks which pass may be bought, and Order builds
 * the purchase. Order reads the client's glass when it is called, so it is built right before it
 * is sent.
 */
using Korvane.Services;
using Korvane.Town.StageUpPass;

namespace Korvane.Tests;

public sealed class SeasonTicketTests : PlayerTest
{
    const int Ladder = 1;

    /// <summary>
    /// Traced: after 1 runs out, 4 is offered; after one purchase of 4, 4 again; after two, 5,
    /// which then stays. If 22 days pass after buying 4, the ladder is back at 1; after only 5 days
    /// nothing is offered.
    /// </summary>
    [Theory]
    [InlineData(new[] { 5 }, 0)]
    [InlineData(new[] { 15 }, 4)]
    [InlineData(new[] { 15, 15 }, 4)]
    [InlineData(new[] { 15, 15, 15 }, 5)]
    [InlineData(new[] { 15, 15, 15, 15 }, 5)]
    [InlineData(new[] { 15, 22 }, 1)]
    public void TheLadderOffersItsNextStepOnlyForAWhileAfterTheLastRanOut(int[] daysAfterEachPurchase, int offered)
    {
        SignIn(Preset.Veteran);
        foreach (var days in daysAfterEachPurchase)
        {
            Ask(Order(OnOffer()));
            Wait(TimeSpan.FromDays(days));
        }

        Assert.Equal(offered, OnOffer());
        Assert.All(new[] { 1, 4, 5 }.Except([offered]), other => Refused(Order(other)));
    }

    [Fact]
    public void TheMonthlyTicketBringsAFurtherFreeOfferOfTheMaker()
    {
        SignIn(Preset.Mid);
        var glass = ItemType.hime.ToPossession();
        for (var offer = 0; offer < 4; offer++)
            Ask(new EquipmentDesignRefreshRequest());
        Assert.Equal(glass, ItemType.hime.ToPossession());
        Ask(new EquipmentDesignRefreshRequest());
        Assert.True(ItemType.hime.ToPossession() < glass);
    }

    [Fact]
    public void ATicketIsNewUntilTheCounterIsVisitedAndAgainOnceThatIsForgotten()
    {
        SignIn(Preset.Mid);
        var start = new DateTimeOffset(2025, 6, 17, 5, 0, 0, TimeSpan.FromHours(9));
        StageUpPassBadgeManager.Load().SetLastViewAt(start);
        Assert.False(StageUpPassBadgeManager.Load().IsNewStageUpPass(start));
        StageUpPassBadgeManager.Load().DeleteBadgeInfos();
        Assert.True(StageUpPassBadgeManager.Load().IsNewStageUpPass(start));
    }

    [Fact]
    public void GoodsAreCollectedOnceADayAndOnlyWhileTheTicketRuns()
    {
        SignIn(Preset.Mid);
        static StageUpPassReceiveDailyBonusRequest Collect() => new() { pass_id = 3 };
        Refused(Collect());
        Refused(Order(3, imagined: 1));
        Ask(Order(3));
        Ask(Collect());
        Refused(Collect());
        AssertBothSidesAgree();

        Wait(TimeSpan.FromDays(6));
        Ask(Collect());
        // Nothing was collected on this day yet, so the refusal shows that the ticket has run out:
        // day 6 after buying still counts, day 7 does not.
        Wait(TimeSpan.FromDays(1));
        Refused(Collect());
    }

    /// <summary>
    /// 0 stands for no offer; more than one purchasable pass would throw.
    /// </summary>
    int OnOffer() =>
        Ask(new StageUpPassDetailRequest { pass_group_id = Ladder }).pass_list.SingleOrDefault(pass => pass.is_allow_purchase)?.pass_id
            ?? 0;

    static StageUpPassBuyRequest Order(int passId, int imagined = 0) => new()
    {
        pass_id = passId,
        current_item_info = new() { type = (int)ItemType.hime, quantity = ItemType.hime.ToPossession() + imagined },
    };
}

/*
 * Checks small parts of the menu one by one, without a full game session: the time left on
 * shortcuts, the festival button, the purse, the troupe badge and the prize badge. Those that move
 * or wait are driven by stepping frames by hand, so each check falls at a known moment.
 */
using Korvane.Common.GlobalMenu;
using Pellox.Common;

namespace Korvane.Tests;

public sealed class MenuWidgetTests : DeliveredContentTest
{
    public MenuWidgetTests() => GameData.UseReal();

    /// <summary>
    /// One day and 23 hours gives 1 day. Under a minute is the exception to rounding down: 30
    /// seconds shows as 1 minute, not 0.
    /// </summary>
    [Theory]
    [InlineData("00:00:30", "Minutes", 1)]
    [InlineData("00:59:59", "Minutes", 59)]
    [InlineData("01:00:00", "Hour", 1)]
    [InlineData("23:59:00", "Hour", 23)]
    [InlineData("1.23:00:00", "Days", 1)]
    public void TimeLeftIsRoundedDown(string left, string unit, int count) => Assert.Equal(
        LocalizationText.Format($"GlobalMenuHotdealButton-{unit}", count),
        SometimesLeftButtonBase.RemainingText(TimeSpan.Parse(left)).ToString());

    /// <summary>
    /// An active festival is shut just in the standby span, as at 19:57 between 19:55 and 20:00. A
    /// suspension gives another toast on Sunday the 9th than on Saturday the 8th. The line is
    /// compared as a text key, the toast as finished text.
    /// </summary>
    [Theory]
    [InlineData(GvgTourStatusType.active, "2024-06-04 13:00", null, null)]
    [InlineData(GvgTourStatusType.active, "2024-06-04 19:57", null, "12")]
    [InlineData(GvgTourStatusType.keep_result, "2024-06-04 13:00", "10", null)]
    [InlineData(GvgTourStatusType.condition_unmet, "2024-06-04 13:00", "04", "07")]
    [InlineData(GvgTourStatusType.suspension, "2024-06-09 13:00", "04", "14")]
    [InlineData(GvgTourStatusType.suspension, "2024-06-08 13:00", "04", "06")]
    public void TheFestivalSaysWhyItIsShut(GvgTourStatusType status, string now, string? line, string? toast)
    {
        StoppedClock.At(now);
        var schedule = new GvgSchedule { standby_conquer_start = "2024-06-04 19:55", standby_conquer_end = "2024-06-04 20:00" };
        Assert.Equal(
            (line is null ? null : $"BattleButtonGvg-{line}", toast is null ? null : LocalizationText.Get($"BattleButtonGvg-{toast}")),
            BattleButtonGvg.Judge(status, schedule));
    }

    [Fact]
    public void ThePurseCountsToANewAmountAndLeavesOnlyAfterwards()
    {
        Fixture.SignIn(player: new() { money = 1000 });
        var bar = Layouts.Parse("WalletBar").Instantiate<CommonWalletBar>();
        var money = bar.walletContents.partsList.Find(parts => parts.walletType == WalletType.Money)!.amountText;
        Broker.Default.Publish(new ActiveWalletBar(true, [new(ItemType.money)], IsSpecialCommercialCode: true));
        Assert.Equal(1000.ToRoundString(), money.Value);
        Assert.False(bar.specialCommercialCodeButton.Node.ActiveSelf);

        Fixture.The<PlayerEntity>().UpdateMoneyBeforeAfter(1000, 400);
        Fixture.The<PlayerEntity>().PublishMessage();
        // The bar is told to leave while the amount is still counting. Half a second later it is
        // between 1000 and 400 and fully visible; after two seconds it reads 400 and is gone.
        Broker.Default.Publish(new ActiveWalletBar(false));
        Headless.Run(.5f);
        Assert.InRange(int.Parse(money.Value), 401, 999);
        Assert.Equal(1, bar.walletContents.Node.Alpha);
        Headless.Run(1.5f);
        Assert.Equal(("400", 0), (money.Value, bar.walletContents.Node.Alpha));
    }

    [Fact]
    public void ChangesOfOneFrameDecideTheTroupeBadgeOnce()
    {
        // The result is not used: the manager has to exist before the first message, or nothing
        // would hear it.
        ComponentLocator.Get<ManagementBadgeManager>();
        var decisions = 0;
        Broker.Default.Subscribe<ShowBadgeForManagement>(_ => decisions++);
        Broker.Default.Publish(new UpdateMemberBadge());
        Broker.Default.Publish(new UpdateDeckBadge());
        Broker.Default.Publish(new UpdateLibraryBadge());
        Assert.Equal(0, decisions);
        // The three messages are gathered and answered in a later frame, so nothing is decided at
        // once and one decision follows.
        Headless.Step(3);
        Assert.Equal(1, decisions);
    }

    [Fact]
    public void AClaimedPrizeLosesItsBadgeUntilItsCampaignIsForgotten()
    {
        SometimesCampaignWinnerButton.PushBadgeUniqueId("old");
        SometimesCampaignWinnerButton.PushBadgeUniqueId("running");
        // The refresh forgets "old", whose badge returns. "running" is still listed and stays
        // claimed, and "new" was not claimed before.
        SometimesCampaignWinnerButton.RefreshSaveUniqueIds(["running", "new"]);
        Assert.Equal([true, false, true], new[] { "old", "running", "new" }.Select(SometimesCampaignWinnerButton.IsBadge));
    }
}

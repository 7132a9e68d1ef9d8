/*
 * Checks two dated parts of the home sheets under a stopped clock: the weekly bonus period, and
 * the tutorial tips offered for review.
 */
using Korvane.Town.LimitedBonus;
using Pellox.Town;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class HomeSheetTests : EngineTest
{
    /// <summary>
    /// The week turns on Monday at 05:00. A minute earlier the period of the past week is still
    /// given, and on Sunday at 23:00 the one that has just ended.
    /// </summary>
    [Theory]
    [InlineData("2024-06-03 04:59", "2024-05-28 23:00:00", "2024-06-02 20:59:59")]
    [InlineData("2024-06-03 05:00", "2024-06-04 23:00:00", "2024-06-09 20:59:59")]
    [InlineData("2024-06-09 23:00", "2024-06-04 23:00:00", "2024-06-09 20:59:59")]
    public void TheBonusWeekTurnsOnMondayMorning(string now, string start, string end)
    {
        StoppedClock.At(now);
        Assert.Equal((DateTime.Parse(start), DateTime.Parse(end)), PvpExTab.Period);
    }

    [Fact]
    public void TipsAreListedWhileTheirTutorialRunsAndOpenOnceItIsDone()
    {
        StoppedClock.At("2024-06-01 12:00");
        // Tutorial 3 has ended, so Pvp is missing though it was done. Produce needs no tutorial as
        // it comes before signup. Gacha is listed but shut, since 1 is not among the finished
        // ones.
        GameData.Use(
            ("TutorialAfterSignup", "Id;EndAt\n1;\n2;\n3;2024-05-01 05:00"),
            ("TutorialTips", "Order;TutorialId;IsBeforeSignup;TipsType\n2;1;0;Gacha\n2;2;0;Remake\n1;0;1;Produce\n1;3;0;Pvp\n1;0;0;Scout"));
        EntityRepository.Set(new PlayerTutorialEntity([2, 3]));
        Assert.Equal(
            [(TutorialTipsType.Produce, true), (TutorialTipsType.Gacha, false), (TutorialTipsType.Remake, true)],
            TownTutorialReviewDialogLayer.CreateTutorialReviewTipsModels().Select(tips => (tips.TutorialTipsType, tips.IsOpen)));
    }
}

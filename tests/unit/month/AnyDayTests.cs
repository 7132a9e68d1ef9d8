/*
 * Walks a player through the game's main places around the hour of five, when a game day changes,
 * and checks that the way stays open before and after. The tests move the session's clock, then
 * either wait for the dialog that leads to the title or start the game again. WalkTheRoad covers
 * the regular places and CollectTheMorning what a new day grants; both return through GoHome, so
 * their steps can start from the home view. Saved reads the stored player to confirm what the
 * screens suggest.
 */
using Korvane.Common;
using Korvane.Common.GlobalMenu;
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.Battle;

namespace Korvane.Tests;

/// <summary>The main road by clicks on the days and at the hours when things end, and in a game that is left running across them.</summary>
public sealed class AnyDayTests : SessionTest
{
    const string ToTitle = "@dialog_button_title";
    const int OpenAudition = 2, Umbrellas = 2;

    static readonly DateTimeOffset NextSeason = ServerDateTime.ParseOrDefault("2025-06-25 05:00");

    public AnyDayTests() => Game.PlaysShows = true;

    static long Coins => ItemType.money.ToPossession();

    /// <summary>
    /// The view's name alone is not enough, as an open menu list lies over the same view.
    /// </summary>
    bool IsAtHome => Game.TopViewName == "TownHome" && !Scenes.FindAll<MenuList>().Exists(list => list.IsCurrentOpen);

    [Theory]
    [InlineData("2025-06-19", "a day like any other")]
    [InlineData("2025-06-24", "the last of a season")]
    [InlineData("2025-06-29", "the last of a week and of a round")]
    [InlineData("2025-06-30", "the last of a month")]
    [InlineData("2025-12-31", "the last of a year")]
    public void TheRoadIsOpenUpToFiveAndAgainFromFive(string lastDay, string which)
    {
        // A game day runs from five to five, so "2025-06-24" ends on the 25th at 05:00. The
        // session starts nine hours earlier, at 20:00 on the named day.
        var five = ServerDateTime.ParseOrDefault($"{lastDay} 05:00").AddDays(1);
        Game.Services.Clock.Now = five.AddHours(-9);
        Game.GoToTown(Preset.Mid);
        WalkTheRoad();

        // One minute is left for the stage. Should playing take longer, the Expect below fails,
        // since the visit would no longer belong to the old day.
        PassUntil(five.AddMinutes(-1));
        PlayOnTheStage();
        Game.Expect(ServerDateTime.Now < five, $"the same day still, on {which}");

        Game.WaitFor(() => Game.Shows(ToTitle), "the way to the title", seconds: 180);
        ComeBackThroughTheTitle();
        CollectTheMorning();
        WalkTheRoad();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterThreeMonthsThereIsAWelcomeAndANewSeason(bool isLeftRunning)
    {
        Game.GoToTown(Preset.Mid);
        // Read before the leap, so the comparison further down sees what the absence brought in.
        var coins = Coins;
        Headless.Skip(TimeSpan.FromDays(92));
        if (isLeftRunning)
        {
            Game.WaitFor(() => Game.Shows(ToTitle), "the way to the title");
            ComeBackThroughTheTitle();
        }
        else
        {
            Game.Start();
            Game.GoToTown();
        }
        Assert.True(Coins > coins, "A day of shows is paid.");
        Assert.Equal(Game.Services.Clock.Now.GameDate, Saved(player => player.ReturnedAt?.GameDate));
        CollectTheMorning();
        WalkTheRoad();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(40)]
    [InlineData(-1)]
    [InlineData(-70)]
    public void AfterAStartWithTheClockWrongTheRoadIsOpen(int daysAhead)
    {
        // The loop's own clock must never fall below its beginning. Twelve weeks on, all that comes round is where it was.
        Headless.Skip(TimeSpan.FromDays(7 * 12));
        Game.GoToTown(Preset.Mid);
        // Each case goes there and back: with 40 the game starts forty days ahead and then at the
        // right time again. Even -70 stays above the beginning, thanks to the 84 days skipped
        // first.
        foreach (var days in (int[])[daysAhead, -daysAhead])
        {
            Headless.Skip(TimeSpan.FromDays(days));
            Game.Start();
            Game.GoToTown();
            WalkTheRoad();
        }
    }

    /// <summary>Five o'clock of a season's first day strikes before the click on the title, in the sign-in, or in the greetings.</summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(0.5)]
    [InlineData(2)]
    [InlineData(5)]
    public void ASignInThatTheNewDayOvertakesBeginsAgain(double secondsBeforeFive)
    {
        Game.Services.Clock.Now = NextSeason.AddMinutes(-1);
        Game.GoToTitle();
        // A value of -1 lands one second after five, with the title already loaded on the old day.
        PassUntil(NextSeason.AddSeconds(-secondsBeforeFive));
        Game.SignIn(Preset.Mid);
        // Escape closes greetings until the dialog appears. Thirty presses two seconds apart allow
        // it a minute.
        for (var presses = 0; presses < 30 && !Game.Shows(ToTitle); presses++)
        {
            PointerScript.Press(Key.Escape);
            Headless.Run(2);
        }
        ComeBackThroughTheTitle();
        // The schedule now starts with the new season, so the tables were loaded again and not
        // kept from before five.
        Assert.Equal(NextSeason, MasterDataManager.Current.LimitedMissionSchedule[0].StartAt);
        CollectTheMorning();
    }

    [Fact]
    public void AFirstDayThatRunsIntoANewSeasonIsNotLost()
    {
        Game.Services.Clock.Now = NextSeason.AddMinutes(-1);
        Game.BeginFirstDay();
        // No name is given the second time, yet "Night Owl" must still be stored: what was done
        // before the break counts. The season, however, has to be the new one.
        Game.PlayFirstDay("Night Owl", until: () => Game.Shows(ToTitle));
        Headless.Run(1);
        Game.Press(Game.Find(ToTitle));
        Game.BeginFirstDay();
        Game.PlayFirstDay();
        Assert.Equal(("Night Owl", NextSeason), Saved(player => (player.Name, player.Season.StartedAt)));
    }

    void PassUntil(DateTimeOffset time) => Game.Pass(time - Game.Services.Clock.Now);

    void ComeBackThroughTheTitle()
    {
        Headless.Run(1);
        Game.Press(Game.Find(ToTitle));
        // Waiting until the title is gone keeps GoToTown from taking the old title for the one
        // after the reboot.
        Game.WaitFor(() => !Game.IsAtTitle, "the reboot");
        Game.GoToTown();
    }

    /// <summary>What a new day brings: Roll Call's parcels, the free call and the free Marathon.</summary>
    void CollectTheMorning()
    {
        // Roll Call must have marked today's game day by itself, before anything is clicked.
        Assert.Contains(GameDay.Today.Day, Saved(player => player.RollCall.MonthOf(Game.Services.Clock.Now).Days));
        Game.Click("@menu.parcels");
        Game.Click("@parcels.all");
        GoHome();

        Game.GoToAudition(OpenAudition);
        Game.Click("leftGachaButton");
        Game.SkipToCards();
        Game.Click("@gacha.next");
        GoHome();

        // Read after the parcels and the call, so that only the Marathon can account for the rise.
        var coins = Coins;
        Game.Click("produce");
        Game.Click("@marathon.title");
        ConfirmIfAsked();
        Game.Click("@marathon.play");
        ConfirmIfAsked();
        Assert.IsType<ResumeResult>(Game.WaitForPresenter());
        Assert.True(Coins > coins, "The Marathon is paid.");
        GoHome();
    }

    void WalkTheRoad()
    {
        PlayOnTheStage();
        Game.GoToEvent(Umbrellas, RaidMode.single);
        Assert.True(EventHand.Listed(Umbrellas, RaidMode.single).IsOpenTime, "The season's event is on.");
        GoHome();
        // Each entry is a path from home, its clicks parted by spaces. GoHome after each one lets
        // the next start from the same place.
        string[] ways =
        [
            "@menu.errands", "@menu.auditions", "@menu.shop", "@menu.swap", "@menu.troupe @menu.performers", "guild",
            "@menu.contests @menu.duels", "@menu.contests @menu.cup", "@menu.contests @menu.round", "@menu.contests @menu.festival",
        ];
        foreach (var way in ways)
        {
            foreach (var step in way.Split(' '))
                Game.Click(step);
            GoHome();
        }
    }

    void PlayOnTheStage()
    {
        GoHome();
        Game.Click("produce");
        Game.Click(StageStops.Stage.challengeButton.Button);
        ConfirmIfAsked();
        // The skip button turns active only once the fight is up, so clicking earlier would miss
        // it.
        Game.WaitFor(() => Game.Layer<BattleLayer>().skipButton.Node.ActiveInHierarchy, "the Finale");
        Game.Click("@battle.skip");
        Headless.Run(3);
        Game.Click("@battle.next");
        GoHome();
    }

    void ConfirmIfAsked()
    {
        // The dialog depends on the player's state, so its absence is no error.
        if (Game.TopViewName == "CommonDialog")
            Game.Click("@dialog_button_ok");
    }

    void GoHome()
    {
        const int MostMoves = 20;
        // A waiting presenter counts as not home even over the home view, so it is asked for first
        // on each pass. After twenty moves back the test fails instead of circling for ever.
        for (var moves = 0; Game.WaitForPresenter() is not null || !IsAtHome; moves++)
        {
            Game.Expect(moves < MostMoves, "a way home");
            Game.Back();
        }
    }

    T Saved<T>(Func<Player, T> read)
    {
        // The ledger is reachable only inside EditPlayer, so the value is carried out through this
        // captured local. Nothing is changed there.
        var value = default(T)!;
        Game.Services.Game.EditPlayer(ledger => value = read(ledger.Player));
        return value;
    }
}

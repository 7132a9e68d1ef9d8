/*
 * Plays the running game against its services and checks that the loop of stage shows goes on,
 * pays and recovers. The constructor switches the shows on and records requested routes, which
 * Routes narrows to starts and ends. PlayToNextShow moves a test on by one show, ReadShow takes
 * the show from the services' ledger, and two assert helpers compare that ledger with what the
 * client holds. PlaybillTests needs no session and checks the estimated time to the next rank.
 */
using Korvane.Common;
using Korvane.Tour;
using Korvane.Town.Produce;
using Pellox.Common;
using static Korvane.Town.Battle.Constants;
using Show = Korvane.Services.Show;

namespace Korvane.Tests;

public sealed class ShowLoopTests : SessionTest
{
    const string Start = "/api/produce/stage/start", End = "/api/produce/stage/end";

    readonly List<string> calls = [];

    public ShowLoopTests()
    {
        Game.PlaysShows = true;
        Game.Services.Requested += route =>
        {
            // Routes takes the same lock, so a request raised on another thread cannot change the
            // list while it is copied.
            lock (calls)
                calls.Add(route);
        };
    }

    static long Coins => ItemType.money.ToPossession();

    [Fact]
    public void UnseenEachShowIsEndedOnceAndTheNextBeginsWithItsSlot()
    {
        Game.GoToTown();
        var coins = Coins;
        for (var show = 0; show < 3; show++)
        {
            // Read before moving on, because the next start puts another show in the ledger.
            var slotEnd = ReadShow().EndsAt;
            PlayToNextShow();
            Assert.InRange((ReadShow().StartedAt - slotEnd).TotalSeconds, 0.5, 1);
        }
        // Entering the town sends the first start and the three rounds add an end and a start
        // apiece: 1 + 3 * 2 = 7 calls.
        Assert.Equal([Start, End, Start, End, Start, End, Start], Routes());
        Assert.True(Coins > coins);
        Assert.Null(Game.WaitForPresenter());
        AssertCoinsAgree();
    }

    [Fact]
    public void WhileTheServicesFailTheLoopAsksEverMoreRarelyAndThenPaysWhatWasMissed()
    {
        StageStops.GoToStage(Game);
        var coins = Coins;
        Game.Services.Faults.Add("/api/produce/stage/*=500");
        Headless.Run(400);
        // The count includes the calls made before the fault was set. A loop that retried at a
        // steady quick pace would pass 20, and one that gave up would stay below 10.
        Assert.InRange(Routes().Count, 10, 20);
        Assert.Equal((coins, "TownProduce"), (Coins, Game.TopViewName));
        Assert.True(StageStops.Stage.coolTime.Node.Alpha > 0);
        // Published while the services still fail, so the wish for stage 2 has to be kept until a
        // start gets through.
        StageStops.Director.Broker.Publish(new NextChallengeProduce(2));

        Game.Services.Faults.Clear();
        Assert.True(Headless.RunUntil(() => StageStops.Director.LastStateEventId == StateEventId.Action));
        Assert.Equal(2, Fixture.The<ProduceEntity>().CurrentStageId);
        Assert.NotNull(Game.WaitForPresenter());
        Assert.True(Coins > coins);
        AssertCoinsAgree();
    }

    [Fact]
    public void AShowWhoseEndIsRefusedShowsNoOtherShowsReward()
    {
        StageStops.GoToStage(Game);
        PlayToNextShow();
        // Marks the running show as paid behind the client's back, so its end is refused. One show
        // has been played before it, so there is an earlier reward that could wrongly be shown.
        Game.Services.Game.EditPlayer(ledger => ledger.Player.Show!.IsRewarded = true);
        StageStops.WaitUntil(Game, StateEventId.Result);
        Game.Settle();
        Assert.True(Game.Shows("@battle.won"));
        Assert.False(StageStops.Stage.resultScreen.winEffect.Node.HasState("rewarded"));
        Game.Click("@battle.log");
        Assert.True(Game.Shows("settled"));
        PlayToNextShow();
    }

    /// <summary>The device's, in the running game: until the next answer its time is behind.</summary>
    [Fact]
    public void AClockThatIsSetBackHoldsUpNoShow()
    {
        Game.GoToTown();
        ServerDateTime.SetResponseDateTime(Game.Services.Clock.Now.AddHours(-3));
        PlayToNextShow();
        // Taken after the first show, so that the second must pay by itself.
        var coins = Coins;
        PlayToNextShow();
        Assert.True(Coins > coins);
        AssertCoinsAgree();
    }

    [Fact]
    public void ARebootEndsTheLoopAndAShortAbsenceIsPaidWithoutAReport()
    {
        Game.GoToTown();
        var startedAt = ReadShow().StartedAt;
        ComponentLocator.Get<AppTasksSupervisor>().Reboot();
        Game.GoToTitle();
        // Counted once the title is reached, so that calls made on the way there do not matter.
        var count = Routes().Count;
        Game.Pass(TimeSpan.FromMinutes(2));
        Assert.Equal(count, Routes().Count);

        Game.SignIn();
        Game.CloseGreetings();
        Assert.True(ReadShow().StartedAt > startedAt);
        // Two minutes away bring no report, while the eight hours of the next test bring a
        // ResumeResult.
        Assert.Null(Game.WaitForPresenter());
        AssertCoinsAgree();
    }

    /// <summary>The services have paid already, and would not do so again.</summary>
    [Fact]
    public void AnAnswerThatBreaksOffOnItsWayComesAgainWithAllThatItBrings()
    {
        Game.GoToTown();
        ComponentLocator.Get<AppTasksSupervisor>().Reboot();
        Game.GoToTitle();
        Game.Pass(TimeSpan.FromHours(8));
        // The number after the colon is how many requests the fault spoils, so the repeated
        // request gets its answer.
        Game.Services.Faults.Add($"{Start}=broken:1");
        Game.SignIn();
        Game.CloseGreetings();
        Assert.IsType<ResumeResult>(Game.WaitForPresenter());
        AssertCoinsAgree();
        AssertPropsAgree();

        Game.Services.Faults.Add($"{End}=broken:1");
        PlayToNextShow();
        AssertCoinsAgree();
        AssertPropsAgree();
        // One problem for the broken start and one for the broken end; taking them shows that both
        // faults really struck.
        Assert.Equal(2, Game.TakeProblems().Count);
    }

    [Fact]
    public void TheDaysLastChallengeIsRefusedAndEachThirdIsReported()
    {
        Game.GoToTown();
        var counter = StageStops.Stage.challengeCounter!;
        List<string> reports = [];
        Log.Written += Record;
        // Of 501 calls, two must say stop: 501 - 499 = 2.
        Assert.Equal(499, Enumerable.Range(0, 501).Count(_ => !counter.IsStopChallengeBoss(1)));
        Log.Written -= Record;
        Assert.Equal(["166", "332", "500"], reports);

        // A named local function, so that the handler taken off Log.Written equals the one put on.
        void Record(LogEntry entry)
        {
            if (entry.Message.Trim().Split(' ') is ["SendLogs:", .., var count])
                reports.Add(count);
        }
    }

    void PlayToNextShow()
    {
        // Result has to come first: waiting for Action alone could end at once on the show already
        // playing.
        StageStops.WaitUntil(Game, StateEventId.Result);
        StageStops.WaitUntil(Game, StateEventId.Action);
    }

    List<string> Routes()
    {
        lock (calls)
            return [.. calls.Where(route => route is Start or End)];
    }

    Show ReadShow()
    {
        Show? show = null;
        // EditPlayer serves as a reader here; the lambda carries the show out and changes nothing.
        Game.Services.Game.EditPlayer(ledger => show = ledger.Player.Show);
        return show!;
    }

    void AssertCoinsAgree()
    {
        var coins = 0L;
        Game.Services.Game.EditPlayer(ledger => coins = ledger.Player.Quantity(ItemType.money));
        Assert.Equal(coins, Coins);
    }

    void AssertPropsAgree()
    {
        List<long> ids = [];
        // Both sides are sorted, since the order of the props does not matter, but a missing or
        // doubled id does.
        Game.Services.Game.EditPlayer(ledger => ids = [.. ledger.Player.Props.Select(prop => (long)prop.player_equipment_id).Order()]);
        Assert.Equal(ids, Fixture.The<PlayerEquipmentEntity>().Equipments.Select(prop => (long)prop.player_equipment_id).Order());
    }
}

public sealed class PlaybillTests
{
    /// <summary>
    /// The hours are the whole hours plus one, even when nothing is left over: 3000 at 1000 an hour
    /// is exactly 3 and gives 4. 30000 is 30 hours, or 1 day and 6, and gives 1 day and 7. 990 is
    /// 59.4 minutes and already counts as an hour.
    /// </summary>
    [Theory]
    [InlineData(10, 600, 0, 0, 1)]
    [InlineData(990, 1000, 0, 1, 0)]
    [InlineData(3000, 1000, 0, 4, 0)]
    [InlineData(30000, 1000, 1, 7, 0)]
    public void TheNextRankIsEstimatedInMinutesOrElseInBegunHours(long missing, int anHour, long days, long hours, int minutes) =>
        Assert.Equal((days, hours, minutes), CenterRankExp.Estimate(missing, anHour));
}

/*
 * Checks the guided sequences that follow the first day, and the conditions and events they are
 * made of. Game.Forget makes a sequence due again, and FollowTips then clicks through whatever it
 * points at; IsFinished tells whether it counts as seen. Conditions are also asked directly while
 * the game is moved from screen to screen, and events are run as routines. Some conditions need
 * Initialize before they are asked, and the tests call it at the point where watching should
 * begin.
 */
using Korvane.Services;
using Korvane.Tour;
using Korvane.Tutorial.Sequences;
using Korvane.Tutorial.Sequences.Conditions;
using Korvane.Tutorial.Sequences.Events;
using Pellox.Town.Live.Gvg;

namespace Korvane.Tests;

public sealed class TutorialSequenceTests : SessionTest
{
    static bool IsPlaying => ComponentLocator.Get<TutorialSequenceManager>().IsPlaying;

    [Fact]
    public void UnaskedTipsCloseOnlyAfterTheirLastPage()
    {
        var lastPages = 0;
        Game.GoToTown();
        Game.Open(TipsPropertiesBase.ViewName,
            new TutorialTipsDialogProperties { TipsType = TutorialTipsType.ProduceStage, OnLastPageAction = () => lastPages++ });
        // On the first page Back only brings up a toast, and the last-page action has not run.
        Game.Back();
        Assert.Equal((TipsPropertiesBase.ViewName, 0), (Game.TopViewName, lastPages));
        Assert.True(Game.Shows("@TutorialTipsDialogLayer-Toast"));

        Game.Click("rightButton");
        // Having seen the last page once is enough: from an earlier page Back now closes the
        // dialog, and the action has run just once.
        Game.Click("leftButton");
        Game.Back();
        Assert.Equal(("TownHome", 1), (Game.TopViewName, lastPages));
    }

    /// <summary>
    /// The sequence is refused either at the request it needs or at the one that saves its
    /// progress. In both cases it must stop, release the screen and stay unfinished.
    /// </summary>
    [Theory]
    [InlineData("/api/pvp")]
    [InlineData("/api/player/tutorial/progress")]
    public void ASequenceThatCannotGoOnLetsGoAndComesAgainAtTheNextSignIn(string route)
    {
        Game.GoToTown();
        Game.Forget(TutorialAfterSignupType.Pvp);
        // The route of the first case only marks it; the real path comes from the request class,
        // so the fault matches what the game asks for.
        var path = route == "/api/pvp" ? new Network.Apis.PvpRequest().GetPath : route;
        Game.Services.Faults.Add($"{path}=Korvane.NgWord.NgWordToastError");
        Game.FollowTips();
        Headless.Run(2);
        Assert.False(IsPlaying);
        Assert.False(TutorialSequenceManager.IsFinished(TutorialAfterSignupType.Pvp));
        // A hold left open by the manager would go on blocking input after the sequence has
        // stopped. It is recognised by the class name in its text.
        Assert.DoesNotContain(Hold.Open, hold => hold.ToString()!.Contains(nameof(TutorialSequenceManager)));

        Game.Services.Faults.Clear();
        // Clearing the fault is followed by a restart, as the sequence is taken up again at the
        // next sign-in.
        Game.Start();
        Game.GoToTown();
        Game.FollowTips();
        Assert.True(TutorialSequenceManager.IsFinished(TutorialAfterSignupType.Pvp));
    }

    [Fact]
    public void AWalkWaitsForAsLongAsTheGuildsRollCallIsRead()
    {
        Game.GoToTown();
        Game.Forget(TutorialAfterSignupType.GuildRaid);
        // The tips are followed one by one until the roll call covers the screen; FollowTips would
        // not stop there.
        while (Game.TopViewName != "TownGuildLoginBonus")
        {
            Game.WaitFor(() => Game.NextTip is not null);
            Game.Click(Game.NextTip!);
        }

        // Half a minute is given to the roll call, and the walk must neither close it nor go on
        // beneath it.
        Headless.Run(30);
        Game.Back();
        Assert.Equal("TownGuildTop", Game.TopViewName);

        // The back key is the player's only until something is pointed at again.
        Game.WaitFor(() => Game.NextTip is not null);
        // A tip is pointing again, so this Back has no effect and the guild's view stays on top.
        Game.Back();
        Assert.Equal("TownGuildTop", Game.TopViewName);
        Game.FollowTips();
        Assert.Equal("TownGuildRaid", Game.TopViewName);
    }

    [Fact]
    public void ConditionsFollowWhatIsOnTheScreen()
    {
        (BaseCondition Condition, string Click)[] steps =
        [
            (new OpenManagement(), "@menu.troupe"), (new IsSelectSubUnitInMemberTop(), "@menu.performers"),
        ];
        Game.GoToTown();
        foreach (var (condition, click) in steps)
        {
            // Asked before and after the click, so that a condition that holds everywhere would
            // fail too.
            Assert.False(condition.IsMeetCondition());
            Game.Click(click);
            Assert.True(condition.IsMeetCondition());
        }

        // The second click has led on to the performers, and the first condition follows the
        // screen instead of remembering that it was once met.
        Assert.False(steps[0].Condition.IsMeetCondition());
    }

    /// <summary>None of the delivered sequences needs these at present.</summary>
    [Fact]
    public void ConditionsOfGuildAndFestivalHoldOnTheirScreens()
    {
        var absence = new ShowResumeResult();
        Game.GoToTown(Preset.Veteran);
        absence.Initialize(TutorialAfterSignupType.ResumeResult);
        // The bulk message comes first and must leave the condition unmet; only the other one
        // meets it. In the opposite order an already met condition would blur the first check.
        foreach (var isBulk in new[] { true, false })
        {
            Broker.Default.Publish(new ShowResumeResultMessage(isBulk));
            Assert.Equal(!isBulk, absence.IsMeetCondition());
        }

        var (tree, seats) = (new CanFlowerStandEnhance(), new IsBackstageSlotAssigned { isSlotAssigned = true });
        Assert.False(tree.IsMeetCondition());
        Game.Click("@menu.guild");
        Game.PutAwayUntil("TownGuildTop");
        Assert.True(tree.IsMeetCondition());
        Assert.True(seats.IsMeetCondition());
        Game.PutAwayUntil("TownHome");

        var choosing = new OpenGvgMemberSelect();
        // The same three are asked twice, in the town where none may hold and at the map where all
        // must.
        BaseCondition[] atTheMap =
        [
            new IsOwnGvgMapTop(),
            new CanGvgEntryGuildRole(),
            new GvgVessaServerInternalStatus { status = GvgServerInternalStatus.declare_war },
        ];
        Assert.All(atTheMap, condition => Assert.False(condition.IsMeetCondition()));
        Game.GoToFestival();
        choosing.Initialize(TutorialAfterSignupType.Home);
        Assert.All(atTheMap, condition => Assert.True(condition.IsMeetCondition()));

        // Needs a site defended by the player's own guild; First throws if the war has none.
        Game.OpenSite(GvgUtility.War.Sites!.First(site => GvgUtility.IsOwn(site.DefenseGuildId)).Id);
        Assert.False(choosing.IsMeetCondition());
        Game.Click("memberSelectButton");
        Assert.True(choosing.IsMeetCondition());

        var screen = Game.Layer<TownGvgMemberSelectLayer>();
        // The text with nobody chosen is kept as the measure: choosing a performer must change it,
        // and the clearing event must bring it back.
        var nobody = screen.selectCountText.Value;
        Game.Click(screen.scroll.Node.GetBelow<MemberSelectAvatarCell>()!.Node);
        Assert.NotEqual(nobody, screen.selectCountText.Value);
        RoutineRunner.Run(new GvgClearSelectMember().OnDoing());
        Assert.Equal(nobody, screen.selectCountText.Value);
    }

    [Fact]
    public void AListTellsAStoryAndThenGoesElsewhere()
    {
        var atAuditions = new ShowGachaSceneType { gachaSceneType = Town.Gacha.GachaSceneType.Top };
        var list = new TutorialEventList
        {
            events = [new Adv { advType = TutorialAdvType.Produce }, new GoToGachaTop(), new WaitGachaValid(), new KeepDisplayCover()],
        };
        Game.GoToTown();
        atAuditions.Initialize(TutorialAfterSignupType.GachaFirst);
        // The routine runs on while the test reads the story; its handle tells when the last event
        // is over.
        var playing = RoutineRunner.Run(list.PlayEvents(TutorialAfterSignupType.GachaFirst, 0));
        Game.WaitFor(() => Game.Shows("Nobody noticed"));
        Game.ReadUntil(() => !playing.IsRunning);
        // Single shows that the town's home view is gone and not merely covered.
        Assert.Equal("TownGachaTop", Assert.Single(Game.Views.Views).Name);
        Assert.True(atAuditions.IsMeetCondition());
    }

    [Fact]
    public void WhoeverHasTheLetterLearnsToCallThoughSomebodyIsLeftOut()
    {
        Game.GoToTown(Preset.New);
        // A 0 empties one place of the second lineup, so the sequence has to cope with a gap.
        Game.Services.Game.EditPlayer(ledger => ledger.Player.Lineups[1].Places[2] = 0);
        Game.Forget(TutorialAfterSignupType.GachaFirst);
        Game.FollowTips();
        // Item 41 is the letter; none left means that the call was really made with it.
        Assert.Equal(0, ItemType.consumable_item.ToPossession(41));
    }

    [Fact]
    public void WithoutTheLetterTheFirstCallCountsAsSeen()
    {
        Game.GoToTown();
        Game.Services.Game.EditPlayer(ledger =>
            ledger.Player.Holdings.RemoveAll(held => held is { Type: ItemType.consumable_item, Id: 41 }));
        Game.Forget(TutorialAfterSignupType.GachaFirst);
        // No tip was followed at all, yet the sequence counts as finished and will not come up
        // later for want of the letter.
        Assert.Equal(0, Game.FollowTips());
        Assert.True(TutorialSequenceManager.IsFinished(TutorialAfterSignupType.GachaFirst));
    }
}

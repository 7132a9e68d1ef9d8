/*
 * Watches whole battles on the battle screen under a controlled clock and checks where they end.
 * Outcome is the usual path: it opens a battle, lets the test interfere, waits for the result and
 * writes the final state down as lines, so that two runs can be compared as lists. Other tests
 * spoil the log, withhold the figures or open the screen with special properties. The session
 * starts in town, and Outcome leaves the result again so that it can be called repeatedly.
 */
using Korvane.Common.LiveResult;
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.Battle;
using static MasterData.BattleActionEffectType;

namespace Korvane.Tests;

public sealed class PlaybackTests : SessionTest
{
    public PlaybackTests() => Game.GoToTown(Preset.Veteran);

    [Fact]
    public void PlayedSkippedCoveredOrCaughtUpLateABattleEndsTheSame()
    {
        var battle = Game.EveryEffect();
        var effects = EffectsOf(battle).ToList();
        // The comparison below is only worth something if the battle contains each kind of effect.
        Assert.Empty(Enum.GetValues<BattleActionEffectType>().Except(effects.Select(effect => (BattleActionEffectType)effect.effect_type)));

        // The undisturbed run sets the standard for the three that follow.
        var played = Outcome(battle, _ => { });

        Assert.Equal(played, Outcome(battle, layer =>
        {
            // Skipping halfway means that the effects already shown must not be applied again and
            // the rest must not be lost.
            Game.WaitForClock(18_300);
            layer.Broker.Publish(new SkipActionState());
        }));
        Assert.Equal(played, Outcome(battle, layer =>
        {
            Game.WaitForClock(8_400);
            Game.Open("TownPresentDialog");
            Game.Back();
            // The dialog covers the battle for a while; after it closes, the message sets the
            // battle going again.
            layer.Broker.Publish(new BattleActive(true));
        }));
        Assert.Equal(played, Outcome(battle, layer =>
        {
            Game.WaitForClock(2_100);
            // The clock leaps from about 2 to 29 seconds, so everything in between falls due at
            // once and must still be applied in order.
            layer.Context.CurrentBattleMilliseconds = 29_000;
        }));
        // These lines guard the standard itself: the battle must really contain a fallen a5 that
        // keeps a Change status, a figure that stays and one that goes.
        Assert.Contains(played, line => line.StartsWith("a5 0 ", StringComparison.Ordinal) && line.Contains("Change"));
        Assert.Contains("a7 stands", played);
        Assert.Contains("d2 is gone", played);
    }

    [Fact]
    public void AnUnknownUnitOrStateIsReportedAndTheRestPlaysOn()
    {
        var battle = Game.EveryEffect();
        EffectsOf(battle).First().unit_uuid = "nobody";
        EffectsOf(battle).First(effect => effect.effect_type == (int)use_skill).unit_uuid = "nobody";
        EffectsOf(battle).First(effect => effect.effect_type == (int)add_state).state_entity_id = 999;
        // Both searches find the same first add_state effect, so its entity id and its state id
        // are unknown together.
        EffectsOf(battle).First(effect => effect.effect_type == (int)add_state).state_id = 999;
        battle.realtimeBattleResult.defense_unit_deck.forward_units[3].avatar_id = 999;

        // Skipped effects can leave a bar apart from its avatar's HP, so the bars are not compared
        // here.
        var outcome = Outcome(battle, _ => { }, figuresMustAgree: false);

        Assert.Contains("a7 stands", outcome);
        Assert.Equal(3, Game.TakeProblems().Count);
    }

    [Theory]
    [InlineData(BattleSpeed.Normal, 3)]
    [InlineData(BattleSpeed.Four, 12)]
    public void EveryBlowOfAFlurryShowsItsNumberOnceAndTheBarsEndTrue(BattleSpeed speed, int seed)
    {
        // The speed is set before the battle opens; at four times the speed, the blows of a flurry
        // crowd together most.
        BattlePreferences.BattleSpeed = speed;
        var battle = Game.Duel(seed);
        var numbers = 0;
        // The subscription must exist before the battle starts, or early numbers would go
        // uncounted.
        using var counting = Broker.Default.Subscribe<ActionEffectComplete>(
            done => numbers += done.EffectBase is DamageEffect or MissEffect ? 1 : 0);
        // Three more seconds before the end give the last numbers time to complete, since only
        // completed effects are counted.
        battle.battleEndMilliseconds += 3000;

        Outcome(battle, _ => { });

        // Reflected damage counts as a number too, and an avoided blow shows up as a MissEffect.
        Assert.Equal(
            EffectsOf(battle).Count(effect => (BattleActionEffectType)effect.effect_type is damage or avoid or damage_reflect), numbers);
    }

    [Fact]
    public void FiguresThatCannotBeHadLeaveTheirPicturesAndTheCurtainStillRises()
    {
        // The failure must be in place before the battle opens and asks for its figures.
        Game.Services.Faults.Add("/DlcAssets/*figures*=404");

        var layer = Game.Watch(new() { BattleResult = Game.Duel(), ReplayRaidType = RaidType.raid_boss });
        Game.WaitForClock(5000);

        // The battle goes on with the still pictures in place of the figures, and the failed
        // loading must be reported.
        Assert.All(layer.enemyRow.Thumbnails, figure => Assert.True(figure.still.Node.ActiveSelf));
        Assert.NotEmpty(Game.TakeProblems());
    }

    [Fact]
    public void ALongNightBeginsWithWhatWasLeftAndCanBeSkippedButNotLeft()
    {
        var log = Game.Duel().realtimeBattleResult;
        log.attack_unit_deck.forward_units[0].hp_at_start = 7;

        var layer = Game.Watch(new()
        {
            BattleResult = new GameEventEncoreEventBattleResponse { battle_result = new() { battle_log = log } },
        });

        Assert.Equal(7, layer.Thumbnails.First().Avatar.CurrentHp);
        // Going back must not leave the battle: the skip button is clicked right afterwards and
        // still has to be there.
        Game.Back();
        Game.Click("skipButton");
        Game.WaitForResult();
        Assert.True(Game.Shows("@battle.tag.replay"));
    }

    [Theory]
    [InlineData(true, true, "Hosts", "d1")]
    [InlineData(false, false, "Visitors", "a1")]
    public void ALampsResultNamesThePlayersOwnTeam(bool isDefense, bool isWin, string named, string leftmost)
    {
        var battle = Game.Duel(mode: GameMode.multi_pvp);
        // Left means the visitors' side of the log. A defender's win is therefore a loss on the
        // left: both rows give false, though the player wins in one and loses in the other.
        var isLeftWin = isWin != isDefense;
        battle.realtimeBattleResult.SetWin(isLeftWin);
        var layer = Game.Watch(new MultiPvpBattleProperties
        {
            BattleResult = battle,
            IsDefenseByElementBonus = isDefense,
            IsSelfDefense = isDefense,
            OverrideLeftPlayerName = "Visitors",
            RightPlayerName = "Hosts",
        });
        // The screen puts the player's own team on the left, so a defender sees d1 there.
        Assert.Equal(leftmost, layer.Thumbnails.First().Avatar.Uuid);

        Game.WaitForClock(3000);
        layer.Broker.Publish(new SkipActionState());
        Game.WaitForResult();

        Assert.Equal(named, (isWin ? layer.successEffect : layer.failedEffect).deckNameText!.Value);
        Game.Click("@battle.details");
        // The detail page keeps the sides of the log, so its left list follows isLeftWin and not
        // the player's own result.
        Assert.Equal(isLeftWin, Game.Layer<CommonLiveResultDetailLayer>().leftList.Node.HasState("won"));
    }

    [Fact]
    public void AWayBackToAViewThatIsNotThereStillLeadsOut()
    {
        var layer = Game.Watch(new() { BattleResult = Game.Duel(mode: GameMode.gvg) });
        // The site is reported closed while the battle still runs, so the way back must be settled
        // before the player leaves.
        layer.OnGvgSiteClosed(isUpdateOwner: false);
        Game.WaitForClock(3000);

        Game.Click("closeButton");

        Assert.Equal("TownHome", Game.TopViewName);
    }

    static IEnumerable<BattleEffectLog> EffectsOf(IBattleResult battle) =>
        battle.RealtimeBattleResult.turn_logs.SelectMany(turn => turn.action_logs).SelectMany(action => action.effect_logs);

    /// <summary>The avatars, the figures, the log and the gauge at the end.</summary>
    List<string> Outcome(IBattleResult battle, Action<BattleLayer> meanwhile, bool figuresMustAgree = true)
    {
        // The final state is read while the result is still showing, before the click on
        // nextButton leaves the battle.
        var layer = Game.Watch(new() { BattleResult = battle });
        meanwhile(layer);
        Game.WaitForResult();
        var context = layer.Context;
        // Each bar must end exactly at its avatar's share of HP, even if effects overlapped or
        // were skipped.
        if (figuresMustAgree)
            Assert.All(layer.Thumbnails, figure => Assert.Equal(figure.Avatar.HpShare, figure.vitals.hpGauge.Value));
        List<string> outcome =
        [
            .. context.Avatars.Select(avatar => $"{avatar.Uuid} {avatar.CurrentHp} {avatar.CurrentSp} {avatar.FieldType} {avatar.Order} "
                + string.Join(',', avatar.StatusList.Select(status => (status.Name, status.RemainingActionCount)))),
            .. layer.Thumbnails.Select(figure => $"{figure.Avatar.Uuid} {(figure.IsGone ? "is gone" : "stands")}"),
            .. layer.Log.detailLogList.Lines.Select(line => line.Message),
            $"{context.AppealGaugeCalculator.Percentage} in turn {context.CurrentTurnNumber}",
        ];
        Game.Click("nextButton");
        return outcome;
    }
}

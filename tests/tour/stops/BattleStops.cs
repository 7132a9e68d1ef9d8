/*
 * Plays prepared battles on the battle layer, photographs their screens and checks where the
 * buttons lead. Every stop first enters the town with a preset, hands Watch a result that is
 * already worked out, and then steers by the battle clock or waits for the result screen. Since
 * the outcome is settled before playback starts, a stop can alter the result or the avatars to get
 * the case it needs. Lost and Finale prepare such battles: one turns a result into a defeat, the
 * other requests a boss fight and watches the answer.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Services.Battles;
using Korvane.Town.Battle;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class BattleStops
{
    /// <summary>
    /// A name's position is its time: BattleEveryEffect allots 2000 ms to each and works out its
    /// waits from the index. Moving or inserting a name shifts the pictures of those after it, so
    /// the order has to match the battle that EveryEffect builds.
    /// </summary>
    static readonly string[] ScriptedActions =
        ["blow", "big-hit", "miss", "song", "cheer", "heckle", "frozen", "sting", "bow", "entrance", "fall",
         "encore", "waiting", "last-word"];

    [Stop]
    public static void BattleEveryEffect(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        var layer = game.Watch(new() { BattleResult = game.EveryEffect() });
        game.Strip("opening", .2f);
        foreach (var (index, action) in ScriptedActions.Index())
        {
            // Blow, at index 0, is caught from 2200 ms, and song, at index 3, from 2000 * 4 + 400
            // = 8400 ms. The clock only runs forward, so the names have to be visited in ascending
            // order.
            game.WaitForClock(2000 * (index + 1) + (action is "song" or "cheer" or "heckle" or "fall" or "last-word" ? 400 : 200));
            game.Strip(action, action is "blow" or "big-hit" or "miss" ? .1f : .16f);
        }
        game.WaitForResult();
        game.Expect(layer.Thumbnails.Count(figure => figure.IsGone) == 1, "only the one who was not replaced leaves a gap");
        game.Picture("won");
        game.Click("resultLogButton");
        game.Picture("log");
        game.Back();
        game.Click("@battle.details");
        game.Back();
        game.Click("nextButton");
        game.Expect(game.TopViewName == "TownHome", "the way back is clear");
    }

    [Stop]
    public static void BattleAtSpeed(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        var skins = ComponentLocator.Get<AvatarSkinSettings>();
        // The outfits have to be chosen before Watch opens the duel, because the first wait below
        // is for a song movie that shows them.
        foreach (var fighter in game.OwnCast().Fighters.Take(6))
            skins.SetEnableRealSkinMode(fighter.Card.unit_id, true);
        var layer = game.Watch(new() { BattleResult = game.Duel(seed: 3), BgResourceId = 3 });
        // An active node may still be fading in; waiting for full opacity as well keeps a
        // half-transparent movie out of the picture.
        game.WaitFor(() => layer.skillMovie.Node.ActiveSelf && layer.skillMovie.Node.Alpha == 1, "a song in the other outfit");
        game.Picture("movie");
        game.Press(layer.speedButton.Node);
        Headless.Run(.2f);
        game.Press(layer.speedButton.Node);
        game.Strip("fourfold", .1f, columns: 3, rows: 4);
        game.Picture();
        game.Expect(Time.Scale == 4, "two clicks make it four times as fast");
        game.Back();
        game.Expect(game.TopViewName == "TownHome" && Time.Scale == 1, "a duel can be left, and its speed stays behind");

        game.Watch(new PvpBattleProperties { BattleResult = Lost(game.Duel(seed: 4)), BattleType = PvpBattleType.defense });
        // Leaving the first duel put Time.Scale back to 1, so a 4 here comes from the remembered
        // choice being applied again, not from a scale that was left standing.
        game.Expect(Time.Scale == 4, "the speed is remembered");
        game.WaitForResult();
        game.Picture("lost");
    }

    [Stop]
    public static void BattleSheets(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        var layer = game.Watch(new() { BattleResult = game.EveryEffect() });
        game.WaitForClock(13_000);
        // Battle time is held while the sheets are open, so that the states gathered by 13 seconds
        // are still there for the checks. It has to be switched on again before any step that
        // needs the battle to go on.
        layer.Context.IsBattleTimeCalculation = false;
        game.Click(layer.castCards[2]);
        game.Picture("states");
        game.Click("filterButton");
        game.Click("@battle.filter.cheers");
        game.Picture("filter");
        game.Back();
        game.Expect(game.Shows(Tables.BattleUnitState[16].Name) && !AvatarStatusSortFilter.SavedFilter.UseFilter(),
            "Esc only drops the filter");
        game.Click("filterButton");
        game.Click("@battle.filter.cheers");
        game.Click("@dialog_button_decision");
        // The pattern demands exactly one status after filtering. Unlike the Back above, the
        // decision button has to store the filter, so this reads SavedFilter and not the dialog.
        game.Expect(AvatarStatusSortFilter.GetStatusList(AvatarStatusSortFilter.SavedFilter, layer.castCards[2].Avatar!) is [_],
            "one cheer is on");
        game.Click("@battle.status.songs");
        game.Picture("songs");
        game.Click("@button.close");

        game.Click(layer.enemyRow.Thumbnails.First().button);
        game.Picture("nothing");
        game.Back();
        game.Click(layer.supportPlayerButton);
        game.Picture("wings");
        game.Back();
        // The last reserve is given another owner so that the support sheet has two owners to
        // separate. This has to happen before the sheet is opened again, as the tab named Ada is
        // clicked right after.
        var guest = layer.Context.GetAvatars(isPlayer: true, Korvane.Town.Battle.Constants.FieldType.Reserve)[^1];
        (guest.UserInfo.owner_id, guest.UserInfo.owner_name) = ("guest", "Ada");
        game.Click(layer.supportPlayerButton);
        game.Click("Ada");
        game.Picture("wings-of-two");
        game.Expect(game.Shows(guest.Name), "each owner has a tab");
        game.Back();
        game.Click("logButton");
        // With the log already open, time runs again so that entries arrive while it is being
        // shown.
        layer.Context.IsBattleTimeCalculation = true;
        Headless.Run(6);
        game.Picture("log");
        game.Back();
        game.Expect(game.TopViewName == "Battle" && !layer.Log.IsOpen, "Esc closes the log, and nothing else");
        game.WaitForClock(27_000);
        layer.Context.IsBattleTimeCalculation = false;
        game.Expect(layer.castCards[4].Avatar is { IsAlive: false }, "the fifth waits to sing a last song");
        game.Click(layer.castCards[4]);
        game.Expect(game.Shows("@battle.status.songs"), "that can be looked up");
        game.Back();
        layer.Context.IsBattleTimeCalculation = true;
        // The sheet is left open on purpose of the wait: the result has to come up over it, and
        // its next button has to be clickable.
        game.Click(layer.supportEnemyButton);
        game.WaitForResult();
        game.Click("nextButton");
    }

    [Stop]
    public static void BattleFinale(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        var cleared = EntityRepository.Get<ProduceEntity>().ClearedMaxStageId;
        // Three below the highest cleared stage gives a fight that the preset's cast is expected
        // to win; the preset must have cleared enough for that id to exist.
        var won = Finale(game, cleared - 3);
        game.WaitForClock(6500);
        game.Picture("strays");
        game.Back();
        game.Press(won.skipButton.Node);
        game.Strip("ovation", .2f);
        game.WaitForResult();
        game.Picture("won");
        game.Expect(won.Context.IsWin && game.Shows("@battle.finds"), "an old Finale is won");
        game.Click("nextButton");
        game.Expect(game.TopViewName == "TownProduce", "a Finale leads back to the stage");

        // The last stage's opponents, a limit of ten turns and a fixed seed make a defeat that
        // repeats, which the tip needs in order to appear.
        var hopeless = Fight.Play(game.OwnCast(), Opponents.OfFinale(Tables.ProduceStage[^1]), turnLimit: 10, seed: 1);
        game.Watch(new() { BattleResult = SampleBattles.Of(hopeless, GameMode.boss) });
        game.WaitForClock(3000);
        game.Click("skipButton");
        game.WaitForResult();
        game.Picture("tip");
        game.Expect(new FailedTipsSave().TargetDisplayedTips.TipsIds is [1], "the tip is noted as seen");
        game.Click("transitionButton");
        game.Expect(game.TopViewName == "TownMemberPartySelect", "the first tip leads to the casts");
    }

    [Stop]
    public static void BattleBoss(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        // A cast of one fighter is what brings up the large figure checked below; First throws if
        // no deck has such a cast.
        var boss = Tables.RaidNpcDeck.Select(deck => Opponents.OfEvent(deck.Id)).First(cast => cast.Fighters.Count == 1);
        var battle = SampleBattles.Of(Fight.Play(game.OwnCast(), boss, 10, 1), GameMode.raid);
        var layer = game.Watch(new() { BattleResult = battle, ReplayRaidType = RaidType.raid_boss, BgResourceId = 6 });
        game.WaitForClock(3400);
        game.Picture();
        game.Expect(layer.bossSkeletonUnit!.IsActiveUnit, "the boss has a large figure");
        game.WaitForClock(battle.BattleEndMilliseconds - 2000);
        game.Strip("down", .2f);
        game.WaitForResult();
        game.Picture("won");
        game.Back();

        var crowded = Lost(game.Duel(mode: GameMode.gvg));
        // Moves the last two reserves to the front to overfill the row: 5 and 7 would become 7 and
        // 5. Both new lists are built from the old ones before either is assigned, so nobody is
        // lost or doubled. At least two reserves are needed.
        var deck = crowded.realtimeBattleResult.attack_unit_deck;
        (deck.forward_units, deck.reserve_units) = ([.. deck.forward_units, .. deck.reserve_units[^2..]], deck.reserve_units[..^2]);
        crowded.realtimeBattleResult.turn_logs = crowded.realtimeBattleResult.turn_logs[..1];
        layer = game.Watch(new() { BattleResult = crowded, BgResourceId = 2 });
        game.WaitForClock(2100);
        layer.playerRow.scroll.Position = new(-330, 0);
        Headless.Run(1);
        game.Picture("crowded");
        layer.Broker.Publish(new SkipActionState());
        game.WaitForResult();
        game.Picture("lost");
    }

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// Changes the battle it is given and returns that same object, so it can wrap a call inline.
    /// Only the win flag is set; the turns still play as they were fought.
    /// </summary>
    static PlaybackBattleResult Lost(PlaybackBattleResult battle)
    {
        battle.realtimeBattleResult.SetWin(false);
        return battle;
    }

    static BattleLayer Finale(GameSession game, int stageId)
    {
        ProduceBossStartResponse? answer = null;
        game.Views.Send(new ProduceBossStartRequest { stage_id = stageId }, response => answer = response);
        // The answer arrives through the callback, so the session has to keep running until it is
        // set; only then can the battle and its reward be read from it.
        game.WaitFor(() => answer is not null);
        return game.Watch(new() { BattleResult = answer, Reward = answer!.reward, BgResourceId = 5 });
    }
}

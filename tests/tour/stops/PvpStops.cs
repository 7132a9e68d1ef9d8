/*
 * Plays the pier duels and the cup with their tries, rewards, rankings and history. GoToContest
 * enters either one from the town, LeaveBattle backs out of a show that has begun, and BuyOneTry
 * accepts the offer of another try. Duels and Cup give the state that the checks compare, and
 * PassQuietly moves the game's time on where a term has to open or end. Results are animated, so
 * stops run some seconds before they take a picture.
 */
using Korvane.Common.LiveResult;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Battle;
using Korvane.Town.Live.Pvp;
using Korvane.Town.Live.PvpEx;
using Thandry.Services.Network;

namespace Korvane.Tour;

public static class PvpStops
{
    public const string LongName = "わがままマダム海賊歌劇団";

    static MasterDataManager Tables => MasterDataManager.Current;
    /// <summary>
    /// Looked up on each use, like Cup, so no stop holds on to an entity across a restart.
    /// </summary>
    static PvpEntity Duels => EntityRepository.Get<PvpEntity>();
    static PvpExEntity Cup => EntityRepository.Get<PvpExEntity>();

    [Stop]
    public static void PierDuels(GameSession game)
    {
        game.GoToContest("@menu.duels");
        game.Picture();
        var tokens = ItemType.medal.ToPossession(CommonSettingType.pvp_point_id.ToValue());
        game.Click("battleButton", 1);
        game.LeaveBattle();
        Headless.Run(1);
        game.Picture("spoils");
        game.Click("resultDetailButton");
        game.Back();
        game.Back();
        // There were five tries, so one duel leaves four.
        game.Expect(game.TopViewName == "TownPvpTop" && Duels.ChallengeOverview.remaining_challenge_count == 4, "one try is spent");
        game.Expect(ItemType.medal.ToPossession(CommonSettingType.pvp_point_id.ToValue()) > tokens, "the show has paid");

        game.Click("battlePlayCheckButton");
        // With the play check switched the duels go straight to their result, so Back is enough
        // and no battle has to be left. The remaining four tries go to opponents 0, 1, 2 and 0
        // again.
        for (var duel = 0; duel < 4; duel++)
        {
            game.Click("battleButton", duel % 3);
            game.Back();
        }
        // No try is left, so this press brings up the offer that BuyOneTry expects.
        game.Click("battleButton");
        game.BuyOneTry();
        game.Expect(Duels.ChallengeOverview is { remaining_challenge_count: 1, recovered_challenge_count: 1 }, "a try is bought");
        game.Click("syncButton");
        game.Expect(!game.Layer<TownPvpTopLayer>().syncButton.button.IsInteractable, "handing in rests");
        game.Picture("after");
    }

    [Stop]
    public static void PierDuelSheets(GameSession game)
    {
        game.GoToContest("@menu.duels");
        game.Click("historyButton");
        game.Picture("history");
        // Takes the first duel fought at home, where the player stands on the left; the details
        // are therefore checked on leftList. A cell that is not marked lost counts as won.
        var atHome = game.Find("gridScroll").GetAllBelow<PvpHistoryCell>().First(cell => cell.Node.HasState("home"));
        var isWon = !atHome.Node.HasState("lost");
        game.Click(atHome.resultDetailButton);
        game.Expect(game.Layer<CommonLiveResultDetailLayer>().leftList.Node.HasState("won") == isWon, "the details name the winner");
        game.Back();
        game.Click(atHome.replayButton);
        Headless.Run(4);
        // Kept in a variable because the outcome is read from its context after the result has
        // come up.
        var battle = game.Layer<BattleLayer>();
        // Cuts the replay short; the outcome must still match the history.
        battle.Broker.Publish(new SkipActionState());
        game.WaitForResult();
        game.Expect(battle.Context.IsWin == isWon, "the replay ends as the history says");
        game.Picture("replay");
        game.Click("nextButton");
        game.Back();
        game.Click("rankingRewardButton");
        game.Picture("ranking");
        game.Click("myRewardButton");
        game.Picture("prizes");
    }

    [Stop]
    public static void FirstDuel(GameSession game)
    {
        game.GoToTown(Preset.New);
        // The first seven rows each hold the step from the rank before, so their sum is the total
        // experience for the seventh. The restart below makes the game read the changed player.
        game.Services.Game.EditPlayer(ledger =>
            (ledger.Player.Exp, ledger.Player.Name) = (Tables.PlayerRank[..7].Sum(row => row.DiffFromPrevExp), LongName));
        game.Restart();
        game.Click("@menu.contests");
        game.Click("@menu.duels");
        game.Picture();
        game.Click("historyButton");
        game.Picture("history");
        game.Back();
        game.Click("rankingRewardButton");
        game.Click("myRewardButton");
        game.Expect(game.Shows("@TownPvpRankingRewardDialogLayer-NoRewardRankingMessage"), "no prize without a place");
        game.Picture("ranking");
        game.Back();

        game.Click("battlePlayCheckButton");
        game.Click("battleButton", 2);
        Headless.Run(1);
        game.Picture("spoils");
        game.Back();
        // The pattern fails for a missing player as well as for rank 0, so both would count as
        // having no place.
        game.Expect(Duels.PvpPlayer is { ranking: > 0 }, "a place on the ladder");
        game.Click("shopButton");
        game.Picture("stall");
        game.Expect(game.TopViewName == "TownPvpTop" && game.Views.IsShowingToast(), "the stall says that it is still shut");
    }

    [Stop]
    public static void HandingIn(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        // The time passes before the restart, so the cup is entered with casts that were handed in
        // long ago and suggests handing them in.
        game.Pass(TimeSpan.FromDays(5) + TimeSpan.FromMinutes(70));
        game.Restart();
        game.Click("@menu.contests");
        game.Click("@menu.cup");
        // The suggestion comes up without a click, so it has to be waited for.
        game.WaitFor(() => game.TopViewName == "CommonDialog", "the suggestion");
        game.Settle();
        game.Picture();
        game.Click("@TownPvpTopLayer-DeckSyncNotificationDialog-SyncButton");
        // Compared with the server's time, since the game's clock was moved by days.
        game.Expect(ServerDateTime.Now - Cup.PvpPlayer!.LastSyncAt < TimeSpan.FromMinutes(1), "the casts are handed in");
        game.Picture("after");
        // Each of these must open and lead back to the cup with a single Back; the message names
        // the button that did not.
        foreach (var button in new[] { "editButton", "limitedTimeBonusButton", "shopButton" })
        {
            game.Click(button);
            Headless.Run(1.2f);
            game.Back();
            game.Expect(game.TopViewName == "TownPvpExTop", $"the way back from {button}");
        }
    }

    [Stop]
    public static void MadeUpDuel(GameSession game)
    {
        SpendingStops.OpenGallery(game);
        game.Click("@devsheets.duel_won");
        Headless.Run(1);
        game.Picture();
        game.Click("resultDetailButton");
        game.Back();
        game.Back();
        // The first Back closes the details and the second puts the rewards away.
        game.Expect(!game.Layer<TownPvpTopLayer>().resultReward.IsPlaying, "the rewards are put away");
    }

    [Stop]
    public static void TwilightCup(GameSession game)
    {
        game.GoToContest("@menu.cup");
        game.Picture("closed");
        // Just over an hour opens the term while the screen is showing, with neither a click nor a
        // restart.
        game.PassQuietly(TimeSpan.FromMinutes(61));
        game.Expect(Cup is { IsInTerm: true, OpponentPlayers.Length: 3 }, "the term opens by itself");
        game.Picture();

        // Noted before the duel, as the points are compared only after the rewards have been put
        // away.
        var points = Cup.PvpPlayer!.point;
        game.Click("battleButton", 2);
        game.LeaveBattle();
        Headless.Run(1.5f);
        game.Picture("facing");
        // The way out only once the verdict is there.
        game.Back();
        Headless.Run(1);
        game.Picture("winners");
        game.Click("changeUserButton");
        Headless.Run(1);
        game.Picture("losers");
        PointerScript.Press(Key.Enter);
        game.Settle();
        Headless.Run(1);
        game.Picture("spoils");
        // So deep that the Cup's own screen is unloaded.
        game.Click("resultDetailButton");
        game.Click(game.Layer<CommonLiveResultDetailLayer>().rightList.profileThumbnail);
        game.Click("partyButton");
        // Takes away the three views that the clicks above put over the rewards: details, profile
        // and party.
        for (var covering = 0; covering < 3; covering++)
            game.Back();
        game.Expect(game.Layer<TownPvpExTopLayer>().resultReward.IsPlaying, "the rewards wait to be put away");
        // Only this fourth Back reaches the rewards themselves.
        game.Back();
        game.Expect(Cup.PvpPlayer.point > points && Cup.Challenge.remaining_challenge_count == 4, "the show has brought points");
        game.Click("plusButton");
        game.BuyOneTry();
        // The duel left four tries, and the bought one makes five again.
        game.Expect(Cup.Challenge.remaining_challenge_count == 5, "a try is bought");

        game.PassQuietly(TimeSpan.FromHours(3));
        game.Expect(!Cup.IsInTerm, "the term ends by itself");
        game.Click("historyButton");
        game.Picture("history");
        game.Click("replayButton");
        game.LeaveBattle();
    }

    [Stop]
    public static void TwilightCupSheets(GameSession game)
    {
        game.GoToContest("@menu.cup", Preset.Veteran);
        game.Click("rankingButton");
        game.Picture("ranking");
        game.Click("@cup.last_week");
        game.Picture("last-week");
        game.Click("bonusInformationButton");
        game.Picture("hat");
        game.Back();
        game.Back();
        game.Click("rewardButton");
        game.Click("@cup.weekly");
        game.Picture("prizes");
        game.Back();
        game.Click("pointInfoButton");
        game.Picture("points");
    }

    public static void GoToContest(this GameSession game, string bill, Preset preset = Preset.Mid)
    {
        game.GoToTown(preset);
        game.Click("@menu.contests");
        // The bill is the key of the contest's button, which can be clicked only once the contests
        // menu is open.
        game.Click(bill);
    }

    /// <summary>Lets time go by, and whatever was waiting for it happen.</summary>
    public static void PassQuietly(this GameSession game, TimeSpan time)
    {
        // Moving the clock does nothing by itself; the frames run afterwards let the game notice
        // the new time, and settling waits for what follows.
        game.Pass(time);
        Headless.Run(1.5f);
        game.Settle();
    }

    public static void LeaveBattle(this GameSession game)
    {
        // Checked first, because Back on any other view would close the wrong thing and the stop
        // would fail much later.
        game.Expect(game.TopViewName == "Battle", "the show is played");
        Headless.Run(4);
        game.Back();
    }

    static void BuyOneTry(this GameSession game)
    {
        // The caller has to bring the offer up; this only makes sure that it is there and accepts
        // it.
        game.Expect(game.TopViewName == "CommonAddCountUsingBankDialog", "tries are offered");
        game.Click("buy");
    }
}

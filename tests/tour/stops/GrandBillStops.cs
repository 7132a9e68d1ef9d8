/*
 * Plays the ranking event from before its Heats to its end, together with its wind offers, its
 * stall and the prize by post. Stops come in through Enter, and after a Fight they use
 * PutAwayUntil to get back to the event's page. Time moves only when a stop moves it, with Pass
 * while a page is open or ComeBack between visits, so each check depends on the time passed before
 * it.
 */
using Korvane.Services;
using Korvane.Town.Live;
using Korvane.Town.Live.GameEvent;
using Korvane.Town.Shop;
using static Korvane.Tour.EventKindHand;

namespace Korvane.Tour;

static class GrandBillStops
{
    /// <summary>
    /// Three different kinds of number: a shop menu, an article in that shop and a consumable item.
    /// The article is what is traded for the item.
    /// </summary>
    const int FlowerCart = 15, TicketForFlowers = 1502, EventTicket = 30;

    [Stop]
    public static void GrandBillHeats(GameSession game)
    {
        Enter(game, RaidType.ranking_event);
        game.Picture("page");
        game.Click("changeRecommendButton");
        game.Picture("headliners");
        game.ClickCell(game.Layer<TownGameEventRecommendMemberSelectLayer>().scroll, 2);
        game.Click("startButton");
        game.Picture("confirm");
        game.Click("@bill.confirm.yes");
        Fight(game);
        game.PutAwayUntil(GameEventTopProperties.ViewName);
        game.Picture("fought");

        game.Click("@wind.catch");
        game.Picture("wind");
        game.Click(Scenes.FindAll<GameEventPresentChancePresentButton>()[1]);
        game.Picture("price");
        game.Click("MainAnswer");
        game.Picture("bought");
        game.Back();
        // Once bought, the offer can't be caught again, yet it isn't calm either, so both texts
        // must be missing.
        game.Expect(!game.Shows("@wind.catch") && !game.Shows("@wind.calm"), "the wind blows");

        game.Click("rankingButton");
        game.Picture("ranking");
        game.Click("@bill.headliner");
        game.Picture("of-headliner");
        game.Click("filterButton");
        game.ClickCell(game.Layer<TownGameEventRecommendMemberSelectLayer>().scroll, 0);
        game.Picture("of-another");
        game.Click("@kinds.ranking.prizes");
        game.Picture("prizes");
    }

    [Stop]
    public static void GrandBillFinal(GameSession game)
    {
        Enter(game, RaidType.ranking_event);
        game.Click("startButton");
        game.Click("@bill.confirm.yes");
        Fight(game);
        game.Pass(TimeSpan.FromHours(1));
        // Waits on the list that is already open, so the tries have to be refreshed there without
        // entering again.
        game.WaitFor(() => game.Shows(LocalizationText.Format("events.tries.left", 5)), "the tries to come back on the open list");

        ComeBack(game, RaidType.ranking_event, TimeSpan.FromDays(1));
        game.Expect(game.Shows("@bill.period.FinalPrevious"), "it is the interval");
        game.Picture("interval");
        game.Click("changeRecommendButton");
        game.ClickCell(game.Layer<TownGameEventRecommendMemberSelectLayer>().scroll, 1);
        game.Picture("change");
        game.Click("@bill.confirm.yes");
        // Cells count from zero and Headliners from one, so cell 1 stands for Headliner 2.
        game.Expect(Scenes.Find<GameEventTopRankingEvent>()!.SelectRecommendId == 2, "the Headliner has changed");
        game.Picture("changed");

        ComeBack(game, RaidType.ranking_event, TimeSpan.FromDays(1));
        game.Click("startButton");
        game.Picture("confirm");
        game.Click("@bill.confirm.yes");
        Fight(game);
        game.PutAwayUntil(GameEventTopProperties.ViewName);
        game.Picture("page");
        game.Click("rankingButton");
        game.Click("@kinds.ranking.prizes");
        game.Click("@bill.heats");
        game.Picture("heats");

        // With the two single days before, this makes seven days and an hour since the first
        // visit.
        ComeBack(game, RaidType.ranking_event, TimeSpan.FromDays(5));
        game.Expect(game.Shows("@bill.period.End") && !game.Shows("@bill.change"), "the Bill is written");
        game.Picture("end");
    }

    [Stop]
    public static void GrandBillBeforeTheHeats(GameSession game)
    {
        // The clock must go back before Enter, so that the event is first seen before its Heats
        // have begun.
        game.Services.Clock.Now -= TimeSpan.FromDays(6);
        game.SetClock(9);
        Enter(game, RaidType.ranking_event, Preset.Veteran);
        game.Picture("page");
        game.Click("rankingButton");
        game.Expect(game.Shows("@TownGameEventRankingLayer-QualifyingPrevious"), "nobody has a place");
        game.Picture("ranking");
        game.Click("@kinds.ranking.prizes");
        game.Click("@bill.final");
        game.Picture("prizes");
        game.Back();
        game.Click("startButton");
        game.Expect(game.TopViewName == EventHand.Top, "nothing can be played yet");
        // Three hours on from the 9 set above, the Heats must begin without the page being opened
        // anew.
        game.Pass(TimeSpan.FromHours(3));
        game.WaitFor(() => game.Shows("@bill.period.Qualifying"), "the Heats to begin on the open page");
    }

    [Stop]
    public static void GrandBillWindDrops(GameSession game)
    {
        game.GoToTown();
        // Pays away whatever is spendable, which leaves no tickets however many the preset holds.
        // The Start below lets the game load the emptied purse.
        game.Services.Game.EditPlayer(ledger => ledger.Pay(
            new Goods(ItemType.consumable_item, EventTicket, ledger.Spendable(ItemType.consumable_item, EventTicket))));
        game.Start();
        Enter(game, RaidType.ranking_event);
        game.Click("startButton");
        game.Click("@bill.confirm.yes");
        Fight(game);
        game.PutAwayUntil(EventHand.Top);
        game.Click("@wind.catch");
        game.Picture("short");
        game.Click(Scenes.FindAll<GameEventPresentChancePresentButton>()[0]);
        game.Expect(game.TopViewName == "TownShopTop", "a missing ticket leads to the stall that has them");
        // Looked up by article number, so the order of the stall's shelves doesn't matter.
        game.Click(Scenes.FindAll<BaseShopLineupCell>().First(cell => cell.ArticleId == TicketForFlowers).nameText);
        game.Click("@dialog_button_trade");
        game.Back();
        game.Back();
        game.Picture("paid");
        // The buttons are searched for again after the trade, and the first must have lost its
        // "short" state.
        game.Expect(!Scenes.FindAll<GameEventPresentChancePresentButton>()[0].Node.HasState("short"), "the ticket counts");

        game.Pass(TimeSpan.FromMinutes(31));
        // The offer is still on screen after 31 minutes, so pressing it must bring the toast and
        // not a purchase.
        game.Click(Scenes.FindAll<GameEventPresentChancePresentButton>()[1]);
        game.Expect(game.Shows("@GameEventPresentChance_Main-ExpiredToast"), "the offer is over");
        game.Picture("over");
        game.Back();
        game.WaitFor(() => game.Shows("@wind.calm"), "a calm");
    }

    [Stop]
    public static void GrandBillStall(GameSession game)
    {
        Enter(game, RaidType.ranking_event);
        game.Click("rankingShopButton");
        // Being in the shop isn't enough: the menu opened there must be the event's own.
        game.Expect(game.Layer<TownShopTopLayer>().Properties.CurrentSelectMenuId == FlowerCart, "the Bill's own stall is open");
        game.Picture();
        game.Back();
        game.Click("gachaButton");
        game.Expect(game.TopViewName == "TownGachaTop", "the Auditions are open");
    }

    [Stop]
    public static void PrizeByPost(GameSession game)
    {
        Uri? opened = null;
        Enter(game, RaidType.ranking_event);
        // Catches the address in a variable in place of opening a browser. The launcher outlives
        // this stop, so it is set back to null after the click.
        Browser.Launcher = address => opened = address;
        game.Click("requestButton");
        game.Picture();
        // Looking at the page must not clear the badge; opening the form does, as the last check
        // shows.
        game.Expect(RealRewardBadgeManager.IsOn(IdOf(RaidType.ranking_event)), "a look leaves the badge");
        game.Click("@post.form");
        Browser.Launcher = null;
        var key = game.Saved(player => player.Season.ProgressOf(RaidType.ranking_event, IdOf(RaidType.ranking_event)).PostKey);
        // If no address was caught, the comparison yields null and the check fails. The key must
        // be the last part of the query.
        game.Expect(opened?.Query.EndsWith($"&uk={key}", StringComparison.Ordinal) == true, "the form opens with the player's key");
        game.Expect(!RealRewardBadgeManager.IsOn(IdOf(RaidType.ranking_event)), "the badge has gone");
    }
}

/*
 * Stops for events played through posters, quest lists and casts, from a first look at the posters
 * to the last try and the buying of another. They start in the town, pick an event by id and, for
 * Umbrellas, by mode, and go on by clicking buttons and checking the view on top. Where a stop
 * needs a special player, it edits the ledger and restarts the game before going to the event.
 * Tries and possessions are read around a fight to check what it costs and brings.
 */
using Korvane.Services;
using Korvane.Town.Live.GameEvent;
using static Korvane.Tour.EventHand;

namespace Korvane.Tour;

static class EventStops
{
    const int HouseShow = 1, Umbrellas = 2, GrandBill = 3, Lighthouse = 4, Piano = 5, Kettle = 9, Ticket = 30, PaperFlower = 322;

    /// <summary>
    /// Read anew at each use, so a stop that wants to compare has to keep the number from before
    /// the fight.
    /// </summary>
    static long Flowers => ItemType.medal.ToPossession(PaperFlower);

    [Stop]
    public static void EventPosters(GameSession game)
    {
        game.GoToTown();
        // Umbrellas is visited in both modes, so the id alone would not say which poster is meant.
        game.GoToEvent(Umbrellas, RaidMode.multi);
        game.Picture();
        game.Click("scheduleButton");
        game.Picture("schedule");
        game.Back();
        game.Click("@events.about");
        game.Picture("about");
        game.Back();
        game.Click("@events.prizes");
        game.Picture("prizes");
        game.Back();
        game.Click("@events.history");
        game.Picture("no-history");
        game.Back();
        // The pictures are named by the event's id, as in 9 for Kettle, so an id listed twice
        // would give two pictures one name.
        foreach (var id in (int[])[Kettle, GrandBill, Lighthouse, Piano, 6, 7, HouseShow, 11])
        {
            game.GoToEvent(id);
            game.Picture($"{id}");
        }
        game.GoToEvent(GrandBill);
        game.Click("tipsButton");
        game.Expect(game.TopViewName == "TutorialTipsDialog", "the Bill's tips");
        game.Picture("tips");
    }

    [Stop]
    public static void EventPostcardAtHome(GameSession game)
    {
        game.GoToTown();
        // Takes out of the raid cast the members whose avatar has an entry in AvatarBonus, so that
        // the reminder about the cast has a reason to appear. The ids are gathered into a list
        // first, and the cast is changed only after it has been read through.
        game.Services.Game.EditPlayer(ledger =>
        {
            var (player, cast) = (ledger.Player, ledger.Player.LineupFor(GameMode.raid));
            cast.Remove([.. cast.MemberIds.Where(id =>
                MasterDataManager.Current.AvatarBonus.Any(bonus => bonus.SubUnitAvatarId == player.Performer(id).Avatar.Id))]);
        });
        // The edit is made on the service's ledger, and the restart lets the game load the player
        // as changed.
        game.Restart();
        game.GoToEvent(Umbrellas, RaidMode.single);
        game.Click("topStartButton");
        game.Click("questButton");
        game.Picture();
        game.Click("MainAnswer");
        game.Expect(game.TopViewName == "TownMemberPartySelect", "the way to the cast");
        game.Picture("cast");
        game.Back();

        // The same button is clicked twice more. The first time the reminder is put off for today
        // and the cast taken as it is; the second time the way has to lead straight to the casts.
        game.Click("questButton");
        game.Click("@events.not_today");
        game.Click("@events.cast.as_it_is");
        game.Expect(game.TopViewName == Casts, "going on as we are");
        game.Back();
        game.Click("questButton");
        game.Expect(game.TopViewName == Casts, "no second reminder today");
    }

    [Stop]
    public static void EventVeteran(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        game.GoToEvent(Lighthouse);
        game.Click("@events.history");
        game.Expect(game.Shows("@events.history.who"), "fights to look back on");
        game.Picture("history");
        game.Click("@events.log");
        game.Back();
        game.Back();
        game.Click("topStartButton");
        game.Picture("landings");
        game.Click("@events.watch");
        game.ChooseQuest(8);
        game.Picture("cast");
        // Pressed and then waited for, so that the strip can begin as soon as the result is on
        // top, while it is still unfolding.
        game.Press(game.Find("okButton"));
        game.WaitFor(() => game.TopViewName == Result, "the result");
        game.Strip("result", seconds: .2f);
    }

    [Stop]
    public static void EventNewcomer(GameSession game)
    {
        game.GoToTown(Preset.New);
        game.Services.Game.EditPlayer(ledger =>
        {
            // Goes up in steps of 50 and stops at the first that opens the events, so the player
            // is otherwise as new as the preset. A larger gain could undo the locks that are
            // checked below.
            while (!ledger.Player.SeesEvents)
                ledger.Player.Exp += 50;
        });
        game.Restart();
        game.GoToEvent(Piano);
        game.Click("topStartButton");
        game.Expect(game.TopViewName == Top, "no shoulder without a guild");
        game.Picture("guildless");
        game.GoToEvent(Kettle);
        game.Picture("guest");
        // The button is fetched once and looked at under two posters: IsLocked has to be true for
        // Kettle and, once HouseShow is chosen, false on the same object.
        var start = game.Layer<TownGameEventTopLayer>().topStartButton.startButton;
        game.Expect(start.IsLocked, "a guest waiting for Act 1, Scene 12");
        game.GoToEvent(HouseShow);
        game.Expect(!start.IsLocked, "the House Show waiting for nothing");
        game.Click("topStartButton");
        game.Picture("quests");
        game.ChooseQuest(1);
        game.Click("quickJoinButton");
        game.SeeEventResult();
        game.Expect(TriesOf(HouseShow) == 2, "the company carrying a newcomer to a win");
        game.Picture("result");
    }

    [Stop]
    public static void EventAlone(GameSession game)
    {
        game.GoToTown();
        game.GoToEvent(Umbrellas, RaidMode.single);
        game.Click("topStartButton");
        game.Picture("quests");
        game.Click("detailButton");
        game.Picture("information");
        game.Back();
        // Kept before the fight, because Flowers would give the new number afterwards.
        var flowers = Flowers;
        game.ChooseQuest(1);
        game.Picture("cast");
        game.Click("okButton");
        game.SeeEventResult();
        game.Picture("result");
        game.Expect(Flowers > flowers && TriesOf(Umbrellas, RaidMode.single) == 4, "a win bringing flowers for one try");
        game.Click("@events.log");
        game.Back();
        game.CloseEventResult();
        game.Picture("quests-won");

        game.Click("@events.watch");
        game.ChooseQuest(3);
        game.Click("okButton");
        game.SeeEventResult();
        game.Picture("lost");
        // Still the 4 that the win left: a try is used by winning, so quest 3 has to be one that
        // this cast loses.
        game.Expect(TriesOf(Umbrellas, RaidMode.single) == 4, "a loss costing nothing");
        game.CloseEventResult();
        game.Back();

        game.Click("@events.history");
        game.Picture("history");
        game.Click("@events.history.who");
        game.Picture("who-played");
        game.Click("okButton");
        game.Expect(game.TopViewName == "Battle", "the fight being played again");
    }

    [Stop]
    public static void EventLighthouse(GameSession game)
    {
        game.GoToTown();
        game.GoToEvent(Lighthouse);
        game.Click("topStartButton");
        game.Click("@events.watch");
        game.Click("lockButton");
        game.Picture("landings");
        game.ChooseQuest(1);
        game.Click("okButton");
        game.SeeEventResult();
        game.CloseEventResult();
        // Counts the landings in the list after the first win, so a change in how many are open at
        // the start changes this number.
        game.Expect(game.Layer<TownGameEventQuestListLayer>().gridScroll.ViewCount == 4, "a further landing coming into view");

        // The quest has been won by now, so choosing it again offers a skip. It is looked at and
        // left, which uses no try.
        game.ChooseQuest(1);
        game.Picture("skip");
        game.Back();
        // A try is added from the list itself and not from a quest, which is why the list has to
        // stay on top afterwards. The skip that follows uses this try along with the others.
        game.Click("addCountButton");
        game.Click("use");
        game.Expect(game.TopViewName == QuestList, "a further try being for whatever comes next");
        game.ChooseQuest(1);
        game.Click("MainAnswer");
        game.SeeEventResult();
        game.Picture("skipped");
        game.CloseEventResult();
        game.Expect(TriesOf(Lighthouse) == 0, "the skip using up the tries");

        // With no try left, choosing a quest brings up the tickets in place of the cast, and using
        // one takes the count from 0 to 1.
        game.ChooseQuest(2);
        game.Picture("tickets");
        game.Click("use");
        game.Expect(TriesOf(Lighthouse) == 1, "a ticket bringing a try");
        game.Picture("one-more");
    }

    [Stop]
    public static void EventEndsUnderTheScreens(GameSession game)
    {
        // Pairs the request that is to fail with the moves that lead to it from the quest list.
        // The list is asked for by topStartButton itself, so its moves are empty; the others go on
        // to a quest, a new room or a seat.
        game.GoToTown();
        (string Route, Action Reach)[] screens =
        [
            ("quest/list", () => { }),
            ("room/list", () => game.ChooseQuest(1)),
            ("room/create", () =>
            {
                game.ChooseQuest(1);
                game.Click("createButton");
                game.Click("MainAnswer");
            }),
            ("room/check_status", () =>
            {
                game.ChooseQuest(1);
                game.Click("quickJoinButton");
            }),
        ];
        foreach (var (route, reach) in screens)
        {
            game.GoToEvent(Umbrellas, RaidMode.multi);
            // Planted before the event is entered, as quest/list is asked for by the very next
            // click. The other routes meet the error later, when reach gets to them.
            game.Services.Faults.Add($"/api/game_event/{route}=Korvane.GameEvent.RaidNotActiveError:1");
            game.Click("topStartButton");
            reach();
            // The long wait is for check_status, which is asked about a room only after the seat
            // has been taken. The other routes could do with less.
            game.WaitLongFor(() => game.TopViewName == "CommonDialog", $"a word about the end, at {route}");
            game.Settle();
            game.Back();
            // A second message would still be on top after one Back, so this also checks that the
            // error is told once. The next pass starts from here.
            game.Expect(game.TopViewName == Top, $"one message and then the top, at {route}");
        }

        // The last one ends by the clock, with the cast already on the stairs.
        game.GoToEvent(Umbrellas, RaidMode.single);
        game.Click("topStartButton");
        game.ChooseQuest(1);
        // No error is planted this time: 9.5 hours go by with the cast on the screen, and the
        // refusal comes from the closed hours.
        game.Pass(TimeSpan.FromHours(9.5));
        game.Click("okButton");
        game.Picture("closed");
        game.Back();
        game.Expect(game.TopViewName == Top && !Listed(Umbrellas, RaidMode.single).IsOpenTime, "the top knowing that the doors are shut");
        game.Picture();
    }

    [Stop]
    public static void EventTriesAndRank(GameSession game)
    {
        game.GoToTown();
        game.Services.Game.EditPlayer(ledger =>
        {
            // The tickets are paid away so that addCountButton offers a purchase at the end; in
            // EventLighthouse, with tickets at hand, it offers their use.
            ledger.Pay(Goods.Item(Ticket, ledger.Player.Quantity(ItemType.consumable_item, Ticket)));
            // Climbs in steps of 50 until the rank changes and then takes one step back, which
            // leaves the player at most 50 short of the next rank. If that began at 1000 and the
            // player had 920, the steps would be 970 and 1020, and then back to 970. The first win
            // can then bring the new rank.
            for (var rank = ledger.Player.Rank; ledger.Player.Rank == rank;)
                ledger.Player.Exp += 50;
            ledger.Player.Exp -= 50;
        });
        game.Restart();
        game.GoToEvent(Umbrellas, RaidMode.single);
        game.Click("topStartButton");
        game.Click("@events.watch");
        for (var fight = 0; fight < 5; fight++)
        {
            game.ChooseQuest(1);
            game.Click("okButton");
            game.SeeEventResult();
            game.CloseEventResult();
            // The new rank is due after the first fight; the four that follow are there to use up
            // the tries.
            if (fight > 0)
                continue;
            var newRank = game.WaitForPresenter();
            game.Expect(newRank is not null, "the new rank coming after the result");
            game.Picture("rank");
            game.Click(newRank!.closeButton);
        }
        game.Expect(game.TopViewName == Top && TriesOf(Umbrellas, RaidMode.single) == 0, "the top after the last try");
        // Kept before the purchase, so that the price of 20 can be checked exactly.
        var glass = ItemType.hime.ToPossession(0);
        game.Click("addCountButton");
        game.Picture("buying");
        game.Click("buy");
        game.Expect(TriesOf(Umbrellas, RaidMode.single) == 1 && ItemType.hime.ToPossession(0) == glass - 20, "a try for Sea Glass");
        // The wallet bar has to fade out before the picture, or the purse would be seen twice.
        game.WaitFor(() => Scenes.FindAll<CommonWalletBar>()[0].walletContents.Node.Alpha == 0, "one purse");
        game.Picture("bought");
    }
}

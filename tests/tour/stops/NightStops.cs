/*
 * Plays the encore event: choosing a difficulty, filling the cast, fighting floor by floor, and
 * starting again on another day. BeginNight enters the event, closes the tips and picks the
 * difficulty, and each stop goes on from the map that follows. CloseTips is also called after the
 * cast screen opens, since tips may stand in front of its buttons. Enter, Look, SeeOut and
 * ComeBack are brought in by the static using, and the checks read the event's state through
 * Events.
 */
using Korvane.Services;
using Korvane.Town.Live.GameEvent;
using static Korvane.Tour.EventKindHand;

namespace Korvane.Tour;

/// <summary>One Long Night.</summary>
static class NightStops
{
    [Stop]
    public static void NightBegins(GameSession game)
    {
        // The callback runs while the difficulty is still to be chosen, which is the only time
        // these pictures can be taken.
        BeginNight(game, "hardButton", Preset.Mid, () =>
        {
            game.Picture("difficulty");
            Look(game, "memberButton", "who");
            Look(game, "rewardButton", "prizes");
        });
        game.Picture("map");
        Look(game, "eventBonus", "bonus");
        game.Click("challengeButton");
        CloseTips(game);
        game.Click("autoEditButton");
        game.Picture("cast");
        Look(game, "rivalButton", "rivals");
        Look(game, "sortButton", "sort");
        Look(game, "filterButton", "filter");
        game.Click("battleButton");
        SeeOut(game, "result");
        game.Picture("after");
        game.Expect(Events.EncoreEvent!.TotalPoint > 0, "a floor brings points");

        // Once the first floor is won, the map is checked at both ends: floor 2 is still ahead and
        // shows its rivals, while floor 0 is behind and opens its history.
        var floors = game.Layer<TownGameEventEncoreEventMapLayer>().quests;
        game.Click(floors[2].questButton);
        game.Expect(game.Shows("@night.rivals"), "a later floor shows its troupe");
        game.Back();
        Look(game, "rewardButton", "paid");
        game.Click(floors[0].questButton);
        game.Picture("history");
        game.Click("@events.history.who");
        game.Picture("who-played");
        // This starts the replay, which has to be seen through and put away before the map can be
        // checked for the go button.
        game.Click("okButton");
        game.WaitForResult();
        game.PutAwayUntil("TownGameEventEncoreEventMap");
        game.Expect(game.Shows("@night.go"), "a replay has no result, and leaves the night as it was");
    }

    [Stop]
    public static void NightToBreakfast(GameSession game)
    {
        BeginNight(game, "normalButton", Preset.Veteran);
        game.Click("@kinds.watch");
        // Each round casts and fights once until the map is cleared. The count keeps a troupe that
        // makes no headway from looping forever: fights 0 to 14 are allowed, and the check fails
        // at 15.
        for (var fights = 0; !Events.EncoreEvent!.MapModel!.IsAllCleared; fights++)
        {
            game.Expect(fights < 15, "a veteran troupe sees the night out");
            game.Click("challengeButton");
            CloseTips(game);
            game.Click("autoEditButton");
            game.Click("battleButton");
            SeeOut(game);
        }
        Headless.Run(1);
        game.Picture("all-clear");

        ComeBack(game, RaidType.encore_event, TimeSpan.FromDays(1));
        Headless.Run(1.5f);
        CloseTips(game);
        game.Click("resetButton");
        game.Click("@EncoreEventConfirmDialog-ButtonOk");
        game.Click("hardButton");
        game.Click("@dialog_button_ok");
        // The points must outlast the reset, while the map must be open again.
        game.Expect(Events.EncoreEvent is { TotalPoint: > 0, MapModel.IsAllCleared: false }, "a new night keeps the points");
    }

    [Stop]
    public static void NightCast(GameSession game)
    {
        BeginNight(game, "normalButton", Preset.Mid);
        game.Click("@kinds.watch");
        game.Click("challengeButton");
        CloseTips(game);
        var screen = game.Layer<TownGameEventEncoreEventMemberSelectLayer>();
        var places = screen.unitThumbnails;
        game.Picture("empty");
        game.ClickCell(screen.batchScroll, 0);
        // The second place is selected before its performer is clicked, while the first performer
        // went to place 0 with no such choice.
        game.Click(places[1]);
        game.ClickCell(screen.batchScroll, 1);
        // The performers are remembered by object, so they can be followed from place to place.
        var (first, second) = (places[0].Unit, places[1].Unit);
        Drag(0, 1);
        game.Expect(first is not null && places[1].Unit == first && places[0].Unit == second, "the two have changed places");
        // After the swap place 0 holds the second performer, so this leaves place 0 empty, the
        // first in place 1 and the second in place 7.
        Drag(0, 7);
        game.Expect(places[0].Unit is null && places[7].Unit == second, "one has gone to the Wings");
        game.Picture("gaps");

        PointerScript.Hold(PointerScript.CenterOf(places[1].Node), 0.7f);
        game.Settle();
        game.Expect(game.TopViewName == "TownMemberSubUnitDetail", "a hold opens the performer's page");
        game.Back();
        game.Click("battleButton");
        // Closing up keeps the order of places: the first moves from 1 to 0, and the second from 7
        // to 1.
        game.Expect(places[0].Unit == first && places[1].Unit == second, "the gaps are closed before anybody goes on");
        game.Back();
        game.Click("challengeButton");
        // The screen has been left and opened again, so its thumbnails are fetched anew.
        places = game.Layer<TownGameEventEncoreEventMemberSelectLayer>().unitThumbnails;
        game.Expect(places[0].Unit == first && places[1].Unit == second, "the cast was kept");

        // Reads places when called and settles afterwards, so that the units can be checked at
        // once.
        void Drag(int from, int to)
        {
            PointerScript.Drag(PointerScript.CenterOf(places[from].Node), PointerScript.CenterOf(places[to].Node));
            game.Settle();
        }
    }

    [Stop]
    public static void NightLost(GameSession game)
    {
        BeginNight(game, "hardButton", Preset.Mid);
        game.Click("challengeButton");
        CloseTips(game);
        // A single performer is sent out on the hard night, so that the fight is lost.
        game.ClickCell(game.Layer<TownGameEventEncoreEventMemberSelectLayer>().batchScroll, 0);
        game.Click("battleButton");
        SeeOut(game, "result");
        game.Expect(Events.EncoreEvent is { TotalPoint: 0, ClearedQuestIds: [] }, "a loss brings nothing");

        game.Click("challengeButton");
        var places = game.Layer<TownGameEventEncoreEventMemberSelectLayer>().unitThumbnails;
        game.Expect(places.TrueForAll(place => place.Unit is null), "the sleeper has left the cast");
        game.Click("sortButton");
        game.Click("@EncoreEventMemberSortLabel-Hp");
        game.Click("MainAnswer");
        game.Picture("asleep");
        game.Click("rivalButton");
        var rivals = game.Layer<TownGameEventEncoreEventRivalInformationLayer>().unitThumbnails;
        // A place without a rival compares as null and counts as false, so at least one real rival
        // must be below full health.
        game.Expect(rivals.Exists(rival => rival.Unit?.hp < rival.Unit?.max_hp), "the rivals keep their bruises");
        game.Click(rivals[3]);
        game.Picture("rivals");
        Look(game, "statusDetailButton", "status");
        Look(game, "skillDetailButton", "songs");
    }

    /// <summary>
    /// The order matters: tips are closed before the callback takes its pictures, and the
    /// difficulty is chosen last. With no callback that step is skipped.
    /// </summary>
    static void BeginNight(GameSession game, string difficulty, Preset player, Action? beforeChoosing = null)
    {
        Enter(game, RaidType.encore_event, player);
        CloseTips(game);
        beforeChoosing?.Invoke();
        game.Click(difficulty);
        game.Click("@dialog_button_ok");
    }

    /// <summary>
    /// The next tip is looked up after each click, so a chain of any length is closed, and nothing
    /// happens when there is none.
    /// </summary>
    static void CloseTips(GameSession game)
    {
        while (game.NextTip is { } tip)
            game.Click(tip);
    }
}

/*
 * Gives stops the shared steps for events: going to a poster, choosing a quest, sitting through
 * the battle and closing the result. The session methods are extensions meant to be called in
 * about that order, and each expects the view that the one before leaves open. Listed and TriesOf
 * read the client's event entity, while Cells finds the cells on screen, so a scroll has to be
 * moved and settled before its cells are asked for.
 */
using Korvane.Network.Entities;
using Korvane.Town.Live.GameEvent;
using Thandry.Services.Network;

namespace Korvane.Tour;

/// <summary>A player's ways through the events.</summary>
public static class EventHand
{
    public const string Top = GameEventTopProperties.ViewName;
    public const string Result = GameEventLiveResultProperties.ViewName;
    public const string QuestList = "TownGameEventQuestList";
    public const string Casts = "TownGameEventCorpsChoice";

    /// <summary>
    /// Without a mode, each entry's mode is compared with itself, so the first entry with the id is
    /// taken whatever its mode. First throws if the event is not listed.
    /// </summary>
    public static GameEventRaidInfo Listed(int id, RaidMode? mode = null) =>
        EntityRepository.Get<GameEventEntity>().RaidInfos!.First(info => info.raid_id == id && info.RaidMode == (mode ?? info.RaidMode));

    public static int TriesOf(int id, RaidMode? mode = null) => Listed(id, mode).challenge_count.remaining_count;

    extension(GameSession game)
    {
        /// <summary>From the home screen, or from the top itself, to an event's poster.</summary>
        public void GoToEvent(int id, RaidMode? mode = null)
        {
            if (game.TopViewName != Top)
            {
                game.Click("@menu.contests");
                game.Click("@menu.events");
            }
            var (scroll, wanted) = (game.Layer<TownGameEventTopLayer>().sideMenu.scroll, Listed(id, mode));
            // A poster's cell is looked for only once it has been scrolled to, so the menu is
            // walked one index at a time until the cell there shows the wanted entry.
            for (var index = 0; index < scroll.ViewCount; index++)
            {
                scroll.ScrollToViewIndex(index);
                game.Settle();
                if (Cells<GameEventTopSideMenuCell>(scroll).FirstOrDefault(cell => cell.Index == index)?.Model == wanted)
                {
                    game.Click(Cells<GameEventTopSideMenuCell>(scroll).First(cell => cell.Index == index).banner.Button);
                    return;
                }
            }
            // Reached only when no index showed the entry, so the stop fails here with the event's
            // id.
            game.Expect(false, $"a poster of event {id}");
        }

        /// <summary>Counted from the bottom of the list, where the easiest stands. A reminder about Postcards is waved away.</summary>
        public void ChooseQuest(int number)
        {
            var scroll = game.Layer<TownGameEventQuestListLayer>().gridScroll;
            // With 10 quests, number 1 gives index 9, the last, and number 10 gives index 0.
            // Numbers therefore run from 1 to ViewCount.
            scroll.ScrollToViewIndex(scroll.ViewCount - number);
            game.Settle();
            game.Click(Cells<GameEventQuestListCell>(scroll).First(cell => cell.Index == scroll.ViewCount - number).questButton);
            if (game.Views.TopView?.Properties is CommonDialogProperties { ViewName: DeckBonusReminder.DeckEditConfirmViewName })
                game.Click("@events.cast.as_it_is");
        }

        /// <summary>Sits through the battle if there is one, and waits until the result has shown everything.</summary>
        public void SeeEventResult()
        {
            // Either view may come first, as not every quest plays a battle; waiting for the
            // result alone would hang in one that does.
            game.WaitLongFor(() => game.TopViewName is "Battle" or Result, "the curtain");
            game.Settle();
            if (game.TopViewName == "Battle")
            {
                game.WaitForResult();
                game.Back();
                game.WaitFor(() => game.TopViewName == Result, "the result");
            }
            var result = game.Layer<TownGameEventLiveResultLayer>().resultObj;
            // The result's view opens before its contents have all appeared, so its own IsDone is
            // awaited as well.
            game.WaitLongFor(() => result.IsDone, "the end of the result");
            game.Settle();
        }

        /// <summary>Also puts away a new rank, which has waited for this moment.</summary>
        public void CloseEventResult()
        {
            game.WaitLongFor(() => !game.Views.IsShowingItemToast(), "the prizes' toast going");
            game.DoubleClick("@events.next");
        }

        /// <summary>Townsfolk take their time.</summary>
        public void WaitLongFor(Func<bool> condition, string what) => game.WaitFor(condition, what, seconds: 90);
    }

    /// <summary>
    /// Inactive cells are left out, so that a cell no longer on screen can't match by its Index and
    /// be clicked.
    /// </summary>
    public static IEnumerable<T> Cells<T>(InfiniteGridScroll scroll) where T : InfiniteGridCell =>
        scroll.GetCellList().OfType<T>().Where(cell => cell.Node.ActiveInHierarchy);
}

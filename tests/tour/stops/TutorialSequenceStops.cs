/*
 * Plays the game's tutorial sequences the way a player meets them and checks that the ledger
 * counts them as finished. A stop goes to the town, usually makes the player forget the sequences
 * in question, leads to the place where they are due and lets FollowTips go through them.
 * FollowTips answers a number, which the stops compare with zero where nothing may be said and
 * with more where something must be. ExpectFinished then looks into the player's TutorialIds, so a
 * walk that only looked complete still fails if it was not recorded.
 */
using Korvane.Services;

namespace Korvane.Tour;

/// <summary>What the features say for themselves after the first day.</summary>
public static class TutorialSequenceStops
{
    [Stop]
    public static void TipsOnArriving(GameSession game)
    {
        const int Letter = 41;
        // Set ahead of GoToTown, since the walk needs a player for whom the first tips are still
        // to come.
        game.Services.Game.PresetKnowsTips = false;
        game.GoToTown(Preset.New);

        // Whoever ends the game in front of the first call is led there again, and whoever ends it later to the casts.
        FollowUntil("CommonConsumptionConfirmDialog");
        Restart();
        FollowUntil("CommonConsumptionConfirmDialog");
        game.Press(game.NextTip!);
        // Only the missing letter proves that the call went through. A restart before that could
        // lead to the dialog again instead of to the casts.
        game.WaitFor(() => ItemType.consumable_item.ToPossession(Letter) == 0, "the call");
        Restart();
        FollowUntil("TownMemberPartySelect");
        Restart();
        game.FollowTips(pictures: "arriving");
        game.Expect(game.TopViewName == "TownMemberPartySelect", "the first tips end at the cast");
        // EditPlayer serves only to read the ledger here.
        game.Services.Game.EditPlayer(ledger => game.Expect(ledger.Player.Troupe.Count == 4, "the writer of the letter has joined"));
        // The second half is told at home, so the casts have to be left before Home and GachaFirst
        // can play.
        game.Back();
        game.FollowTips(pictures: "home");
        ExpectFinished(game, TutorialAfterSignupType.Home, TutorialAfterSignupType.GachaFirst);

        // A new start shows that the finished sequences were kept beyond the running session; the
        // count of tips must then be zero.
        game.Start();
        game.GoToTown();
        game.Expect(game.FollowTips() == 0, "nothing is said twice");

        // Clicks one tip after another until the named view is anywhere in the stack, not only on
        // top. If it is there already, nothing is clicked.
        void FollowUntil(string viewName)
        {
            while (!game.Views.Views.Any(view => view.Name == viewName))
            {
                // The next tip may take a while to appear, and the click below needs one that is
                // not null.
                game.WaitFor(() => game.NextTip is not null, viewName);
                game.Click(game.NextTip!);
            }
        }

        // Names no preset, unlike the first GoToTown, because the stop depends on the progress
        // made so far.
        void Restart()
        {
            game.Start();
            game.GoToTown();
        }
    }

    [Stop]
    public static void TipsOfRanks(GameSession game)
    {
        TutorialAfterSignupType[] types =
        [
            TutorialAfterSignupType.Training, TutorialAfterSignupType.Lesson, TutorialAfterSignupType.EquipmentCustomize,
            TutorialAfterSignupType.SpecialDesign, TutorialAfterSignupType.GameEvent, TutorialAfterSignupType.Pvp,
            TutorialAfterSignupType.GuildRaid,
        ];
        game.GoToTown(Preset.Veteran);
        foreach (var type in types)
        {
            // Forgotten one at a time, so that the tips followed next belong to this type. At
            // least three of them must come.
            game.Forget(type);
            game.Expect(game.FollowTips(pictures: $"{type}") > 2, $"the way to {type} is shown");
            ExpectFinished(game, type);
        }
    }

    /// <summary>Several ranks have come at once. Their walks are spread out, and in between the player goes where they like.</summary>
    [Stop]
    public static void TipsAfterALongNight(GameSession game)
    {
        game.GoToTown();
        game.Forget(TutorialAfterSignupType.Training, TutorialAfterSignupType.Lesson, TutorialAfterSignupType.Pvp);
        // This plays the walk of Training. Lesson and Pvp stay open, which gives the zero below
        // its meaning.
        game.FollowTips();
        game.PutAwayUntil("TownMember");
        game.Expect(game.FollowTips() == 0, "one walk does not follow on the other");

        game.Click("lessonButton");
        game.Expect(game.FollowTips() > 0, "a place that was found unaided explains itself at once");
        ExpectFinished(game, TutorialAfterSignupType.Training, TutorialAfterSignupType.Lesson);

        // Pvp is still unfinished while home is expected to be quiet, so the silence comes from
        // the spacing of the walks and not from a lack of them.
        game.PutAwayUntil("TownMember");
        game.Click("menu");
        game.Click("home");
        game.Expect(game.FollowTips() == 0, "home is quiet");
        // Once two minutes have passed, going to the presents and back enters home anew, and the
        // walk of Pvp can come.
        game.Pass(TimeSpan.FromMinutes(2));
        game.Click("present");
        game.Back();
        game.FollowTips();
        ExpectFinished(game, TutorialAfterSignupType.Pvp);
    }

    [Stop]
    public static void TipsOfGrowing(GameSession game)
    {
        (TutorialAfterSignupType Type, string Button)[] ways =
        [
            (TutorialAfterSignupType.Sorvine, "breedButton"), (TutorialAfterSignupType.UnitEvolution, "upgradeButton"),
            (TutorialAfterSignupType.UnitAwakening, "awakenButton"),
        ];
        game.GoToTown(Preset.Veteran);
        // All five are forgotten at once, yet each must wait for its own button, as Visit checks
        // them one by one.
        game.Forget([.. ways.Select(way => way.Type), TutorialAfterSignupType.LinkSkill, TutorialAfterSignupType.BulkProduce]);
        game.Click("@menu.troupe");
        game.Click("@menu.performers");
        // One performer serves all three ways, so it must be unawakened in both senses and still
        // have a further avatar ahead.
        game.Pick(unit => unit is { Unit.IsLiteAwaken: false, IsAwakened: false }
            && unit.SubUnitAvatar?.GetNextSubUnitAvatar() is not null);
        foreach (var (type, button) in ways)
        {
            Visit(type, button);
            // The next button is on the performer's screen, so whatever the last visit opened has
            // to go first.
            game.PutAwayUntil("TownMember");
        }

        game.Start();
        game.GoToTroupe("@menu.casts");
        Visit(TutorialAfterSignupType.LinkSkill, "editButton");
        game.Restart();
        game.Click("produce");
        Visit(TutorialAfterSignupType.BulkProduce, "@marathon.title");

        // Waits for the first tip before following, as FollowTips might otherwise find none yet.
        // Its count is not looked at; the ledger decides whether the sequence was played.
        void Visit(TutorialAfterSignupType type, string button)
        {
            game.Press(game.Find(button));
            game.WaitFor(() => game.NextTip is not null, $"the tips on {type}");
            game.FollowTips(pictures: $"{type}");
            ExpectFinished(game, type);
        }
    }

    [Stop]
    public static void TipsAtTheFirstVisit(GameSession game)
    {
        game.GoToTown();
        game.Forget(TutorialAfterSignupType.Mission);
        game.Click("mission");
        game.Expect(game.FollowTips(pictures: "errands") == 1, "the errands explain themselves");
        // The errands must be left and opened again, or the second count would say nothing about a
        // repeated visit.
        game.PutAwayUntil("TownHome");
        game.Click("mission");
        game.Expect(game.FollowTips() == 0, "they do so only once");
        ExpectFinished(game, TutorialAfterSignupType.Mission);
    }

    /// <summary>Every sequence that waits on a view plays there, to its end.</summary>
    [Stop]
    public static void TipsOfPlaces(GameSession game)
    {
        (TutorialAfterSignupType Type, string View)[] places =
        [
            (TutorialAfterSignupType.Library, "TownMemberLibraryDialog"), (TutorialAfterSignupType.Profile, "TownMyProfile"),
            (TutorialAfterSignupType.ChargeShop, "TownStoreShop"), (TutorialAfterSignupType.Scout, "TownScoutScoutTop"),
            (TutorialAfterSignupType.RemakeDesign, "TownInventoryDesignDialog"), (TutorialAfterSignupType.Archive, "TownArchive"),
        ];
        game.GoToTown();
        // PvpEx is forgotten along with the places but has no view in the list; it is played at
        // the end, by way of the live button.
        game.Forget([.. places.Select(place => place.Type), TutorialAfterSignupType.PvpEx]);
        foreach (var (type, view) in places)
        {
            game.Open(view);
            // The tips are followed before the top view is read, so this also checks that the
            // sequence ends on the view where it began.
            game.Expect(game.FollowTips(pictures: $"{type}") > 0 && game.TopViewName == view, $"{view} explains itself");
            ExpectFinished(game, type);
            // Closed so that the next place opens from the same ground and not on top of this one.
            game.Views.Close(game.Views.TopView!);
            game.Settle();
        }

        game.Pass(TimeSpan.FromMinutes(2));
        game.Click("live");
        game.FollowTips(pictures: "PvpEx");
        ExpectFinished(game, TutorialAfterSignupType.PvpEx);
    }

    [Stop]
    public static void TipsAfterALostFinale(GameSession game)
    {
        game.GoToTown();
        game.Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 55);
        game.Forget(TutorialAfterSignupType.LoseBoss);
        game.Click("produce");
        game.Click("@playbill.finale");
        game.Click("@dialog_button_ok");
        game.WaitFor(() => game.Shows("@battle.skip"), "the Finale");
        game.Click("@battle.skip");
        // The tips lie over the result, so they are followed before the button that leads on is
        // clicked.
        game.Expect(game.FollowTips(pictures: "lost") == 2, "the loss is explained on two pages");
        game.Click("@battle.next");
        ExpectFinished(game, TutorialAfterSignupType.LoseBoss);
    }

    [Stop]
    public static void AFinaleLostWithAnEmptyPlace(GameSession game)
    {
        game.GoToTown();
        game.Services.Game.EditPlayer(ledger =>
        {
            ledger.Player.ClearedScene = 55;
            // Zero leaves the place empty. This is what sets the stop apart from
            // TipsAfterALostFinale: LoseBoss is forgotten in both, but here no tips may come.
            ledger.Player.Lineups[1].Places[5] = 0;
        });
        game.Forget(TutorialAfterSignupType.LoseBoss);
        // Three rounds, because the way to the casts must be offered after every loss and not just
        // after the first.
        for (var time = 1; time <= 3; time++)
        {
            game.Click("produce");
            game.Click("@playbill.finale");
            game.Click("@dialog_button_ok");
            game.WaitFor(() => game.Shows("@battle.skip"), "the Finale");
            game.Click("@battle.skip");
            // Without this wait, a count of zero could merely mean that the result was not there
            // yet.
            game.WaitForResult();
            game.Expect(game.FollowTips() == 0, "nothing lies over the words");
            game.Picture($"{time}");
            game.Click("transitionButton");
            game.Expect(game.TopViewName == "TownMemberPartySelect", "the words lead to the casts each time");
            game.Back();
        }
    }

    [Stop]
    public static void TipsOfTheGuest(GameSession game)
    {
        const int Kettle = 9;
        game.GoToTown();
        // The key joins raid type, event, mode and the hour at which the day changes. If one part
        // differed, the tries would be booked under another entry.
        game.Services.Game.EditPlayer(ledger =>
            ledger.Player.Today.EventTriesUsed[$"{RaidType.raid_boss} {Kettle} {RaidMode.multi} {GameDay.ChangeDayClock.Hours}"] = 3);
        game.Forget(TutorialAfterSignupType.RaidBossRelieve, TutorialAfterSignupType.RaidBossSingleMode);
        game.GoToEvent(Kettle);
        game.Click("topStartButton");
        game.FollowTips(pictures: "first");
        // The second sequence does not follow directly on the first, so the game runs on for a
        // while before the tips are followed again.
        Headless.Run(5);
        game.FollowTips(pictures: "then");
        game.Picture();
        ExpectFinished(game, TutorialAfterSignupType.RaidBossRelieve, TutorialAfterSignupType.RaidBossSingleMode);
    }

    /// <summary>
    /// EditPlayer is used only to read. An empty list of types would pass, so a caller has to name
    /// at least one.
    /// </summary>
    static void ExpectFinished(GameSession game, params TutorialAfterSignupType[] types) => game.Services.Game.EditPlayer(ledger =>
        game.Expect(types.All(type => ledger.Player.TutorialIds.Contains((int)type)), $"{string.Join(", ", types)} count as finished"));
}

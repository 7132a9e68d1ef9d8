/*
 * Stops for the kinds of event with screens of their own: buttons are clicked by name, pictures
 * are taken, and Expect checks what should be seen. The way in and most fights come from
 * EventKindHand; a stop then adds what its kind has of its own, such as the Guest's solo show or
 * the casts of Daily Lights. Pass moves the clock, and a Start after it opens the game anew at the
 * later hour. The last two stops cross several kinds, looking at closed hours and at events that
 * end under an open screen.
 */
using Korvane.Services;
using Korvane.Town.Live.GameEvent;
using Korvane.Town.Member;
using Pellox.Sound;
using static Korvane.Tour.EventKindHand;

namespace Korvane.Tour;

/// <summary>The Deep-Sea Guest, All Hands, On Tour and Daily Lights.</summary>
static class EventKindStops
{
    const string Areas = "TownGameEventAreaEventQuestSelect";

    [Stop]
    public static void GuestArrives(GameSession game)
    {
        game.MeetsGuests = true;
        game.GoToTown();
        game.Click("@menu.contests");
        game.WaitFor(() => game.Shows("@guest.arrives.note"), "the guest");
        game.Settle();
        game.Picture();
        game.Press(game.Find("voiceButton"));
        game.WaitFor(() => SoundManager.Current.IsVoicePlayingAll, "the guest's voice");
        game.Click("toEventButton");
        game.WaitFor(() => game.Shows("@guest.postcards"), "the guest's page");

        // Starting again without moving the clock shows that a seen note is remembered beyond the
        // run; looking again in the same run would not prove that.
        game.Start();
        game.GoToTown();
        game.Click("@menu.contests");
        game.Expect(!game.Shows("@guest.arrives.note"), "a guest is announced once");

        // Eight days on another guest is due, so the same note has to return. With the check
        // above, this shows that a note is put away for one guest and not for good.
        game.Pass(TimeSpan.FromDays(8));
        game.Start();
        game.GoToTown();
        game.Click("@menu.contests");
        game.WaitFor(() => game.Shows("@guest.arrives.note"), "the guest of the next season");
    }

    [Stop]
    public static void GuestAlone(GameSession game)
    {
        Enter(game, RaidType.raid_boss);
        game.FollowTips();
        game.Picture("page");
        Look(game, "rankingButton", "ranking");
        Look(game, "@guest.solo.prizes", "prizes");
        Look(game, "questDetailButton", "about");
        game.Click(Scenes.Find<RaidBossBonusUnitCell>()!.thumbnail);
        game.Expect(game.TopViewName == "TownMemberSubUnitDetail", "a Postcard's face opens its performer");
        game.Back();
        game.Click("soloStart");
        game.Click("@dialog_button_ok");
        SeeOut(game, "result");

        game.Picture("fought");
        // The standing is read from the repository and not from the screen. A solo fight has to
        // leave single_max_damage above zero and max_damage at zero; if both rose, solo blows
        // would be counting towards the other record.
        var standing = Events.RaidBossEvents.Get(IdOf(RaidType.raid_boss)).TopResponse;
        game.Expect(standing is { single_max_damage: > 0, max_damage: 0 }, "Solo has a record of its own");
        game.Click("damageRankingButton");
        game.Expect(game.Layer<TownGameEventRaidBossRankingLayer>().Properties is { Damage: > 0, Rank: > 0 }, "the blow is ranked");
        game.Picture("damage");
        game.Click("@kinds.ranking.prizes");
        game.Picture("places");
        game.Back();
        game.Back();
        game.Expect(game.Shows("@events.show_times"), "the posters are back");
    }

    /// <summary>
    /// Follows one guest's stay by the clock. Counted from the hour at which the session begins,
    /// the visits fall at minus 6 days, minus 4 days and, after 9 days and 11.2 hours more, plus 5
    /// days and 11.2 hours. Changing one step moves the visits after it.
    /// </summary>
    [Stop]
    public static void GuestComesAndGoes(GameSession game)
    {
        game.Services.Clock.Now -= TimeSpan.FromDays(6);
        Enter(game, RaidType.raid_boss, Preset.Veteran);
        game.FollowTips();
        game.Expect(!game.Shows("@guest.solo.prizes"), "Solo is not open on the first day");
        game.Picture("first-day");

        game.Pass(TimeSpan.FromDays(2));
        game.Start();
        Choose(game, RaidType.raid_boss);
        game.Press(game.Find("topStartButton"));
        // The strip is taken straight after the press and before Settle, so that it catches the
        // opening while it moves.
        game.Strip("solo-opens", 0.35f);
        game.Settle();
        game.FollowTips();
        game.Expect(game.Shows("@guest.solo.prizes"), "Solo has opened");

        // The doors shut at five, and the places are counted for half an hour.
        ComeBack(game, RaidType.raid_boss, TimeSpan.FromDays(9) + TimeSpan.FromHours(11.2));
        game.Expect(game.Shows("@guest.ended"), "the guest has left");
        game.Picture("gone");
        // The button can still be clicked after the end, and the unchanged top view is the proof
        // that it leads nowhere.
        game.Click("startButton");
        game.Expect(game.TopViewName == EventHand.Top, "nothing can be played");
        game.Click("rankingButton");
        game.Expect(game.Shows("@TownGameEventRankingLayer-Aggregate"), "the places are being counted");
        game.Picture("counting");
    }

    [Stop]
    public static void AllHandsRanking(GameSession game)
    {
        Choose(game, RaidType.guild_event, Preset.Veteran);
        game.Picture("top");
        game.Click("rankingButton");
        game.Picture("ranking");
        Look(game, "detailButton", "guild");
        game.Back();
        game.Click("@events.prizes");
        game.Picture("places");
        game.Click("@kinds.point_prizes");
        game.Picture("points");

        // The ranking has been seen by day, so the same path is walked again 9.5 hours later from
        // a new start, and the counting text has to be there now.
        game.Pass(TimeSpan.FromHours(9.5));
        game.Start();
        Choose(game, RaidType.guild_event);
        game.Click("rankingButton");
        game.Expect(game.Shows("@TownGameEventRankingLayer-Aggregate"), "the places are counted at night");
        game.Picture("counting");
    }

    [Stop]
    public static void OnTour(GameSession game)
    {
        Enter(game, RaidType.area_event, Preset.Veteran);
        game.WaitFor(() => game.TopViewName == "StoryScenePop", "the first scene");
        ReadOn();
        game.Picture("first");
        Fight(game);

        // Winning at the first stop brings up the next scene by itself, so it is waited for and
        // read before the strip of stops can be looked at.
        game.WaitFor(() => game.TopViewName == "StoryScenePop", "the scene of the next stop");
        ReadOn();
        var strip = game.Layer<TownGameEventAreaEventQuestSelectLayer>().areaSelector;
        game.Expect(strip.SelectionModel is { IsLocked: false, Area.Id: 2 }, "the next stop has opened");
        game.Picture("second");

        game.Click("storyButton");
        game.Expect(game.TopViewName == "StoryScenePop", "the first stop's scene plays again");
        ReadOn();
        // The strip fetched before the replayed scene is used again here. The click changes the
        // selection, so SelectionModel is read after it, and the toast text of the shut stop is
        // compared with what is shown.
        game.Click(EventHand.Cells<AreaEventAreaCell>(strip.scroll).First(cell => cell.Model.IsLocked).button);
        game.Expect(game.Shows(strip.SelectionModel!.GetUnlockConditionToast()), "a shut stop says what it asks for");
        game.Picture("shut");

        // Reads a scene to its end and lets the list of stops settle. Areas is the view that the
        // scenes of this kind lead to, so reaching it ends the reading.
        void ReadOn()
        {
            game.ReadUntil(() => game.TopViewName == Areas);
            game.Settle();
        }
    }

    [Stop]
    public static void DailyLights(GameSession game)
    {
        Choose(game, RaidType.elemental_event, Preset.Veteran);
        game.Picture("bill");
        game.Click("questButton");
        game.Click("@dialog_button_ok");
        game.Click("autoSelectButton");
        game.Picture("cast");
        game.Click("batchButton");
        game.Picture("batch");
        // Cancel and Back return to the screen with questButton, which is where Fight begins when
        // the quest list is not on top.
        game.Click("cancelButton");
        game.Back();
        Fight(game);
        game.Expect(game.Shows("@events.quest.won"), "the first turn of the bill is won");
        game.Picture("won");
        Look(game, "historyButton", "history");

        game.Pass(TimeSpan.FromDays(5));
        game.Start();
        Choose(game, RaidType.elemental_event);
        game.Click(game.Layer<TownGameEventElemenalEventQuestLayer>().areaButtons[^1].button);
        game.Expect(!game.Shows("@events.quest.won"), "on Sunday every light has a fresh bill");
        game.Picture("sunday");
        game.Back();
        game.Expect(EventHand.Cells<GameEventTopSideMenuCell>(game.Layer<TownGameEventTopLayer>().sideMenu.scroll)
            .Any(cell => cell.Node.HasState(States.On)), "the chosen poster is in sight");
    }

    [Stop]
    public static void DailyLightsCasts(GameSession game)
    {
        Choose(game, RaidType.elemental_event, Preset.Mid);
        game.Click("editButton");
        game.Click(Screen().slotPanels[0].thumbnails[0]);
        game.Picture("picker");
        game.ClickCell(game.Layer<TownMemberUnitDialogLayer>().thumbnailList.scroll, 0);
        game.Click("autoSelectButton");

        // So deep below a performer's page the screen is unloaded, with a cast that has not been sent yet.
        PointerScript.Hold(PointerScript.CenterOf(Screen().slotPanels[0].thumbnails[0].Node), 0.7f);
        game.Settle();
        game.Click("libraryButton");
        game.Click("rankingButton");
        game.Back();
        game.Back();
        game.Back();
        // Both are taken while the wind tab is still open: the id is needed after the tab has
        // changed, and the places are used again for the swap.
        var (gale, places) = (Screen().Properties.ConditionalDeckSettingId, Screen().slotPanels[0].thumbnails);
        game.Click("@unit_element_type_fire");
        var filled = CastOf(gale);
        // The swap below reads filled[0] and filled[1], so a cast of one would not do.
        game.Expect(filled.Length > 1, "a cast is sent when its tab is left");
        game.Picture("empty");

        game.Click("@unit_element_type_wind");
        PointerScript.Drag(PointerScript.CenterOf(places[0].Node), PointerScript.CenterOf(places[1].Node));
        game.Settle();
        game.Click("batchButton");
        game.Click("clearButton");
        game.Click("batchCloseButton");
        game.Picture("discard");
        game.Click("MainAnswer");
        // What is expected is the sent cast with its first two members exchanged and the rest as
        // they were: 7, 3, 9 becomes 3, 7, 9. An empty cast would mean that the clearing was sent,
        // and the old order that the swap was lost.
        game.Expect(CastOf(gale).SequenceEqual([filled[1], filled[0], .. filled[2..]]), "the swap is kept, and the clearing is not");
        game.Picture("back");

        // Looked up at each use and not kept, since the layer is unloaded and built again during
        // this stop.
        TownGameEventElementalPartyLayer Screen() => game.Layer<TownGameEventElementalPartyLayer>();

        // Reads the saved player, so a cast changed on the screen but not yet sent does not show
        // up here.
        int[] CastOf(int light) => game.Saved(player => player.LightLineups[light].MemberIds.ToArray());
    }

    [Stop]
    public static void KindsShutAtNight(GameSession game)
    {
        Choose(game, RaidType.elemental_event);
        ExpectShutAt("questButton");

        game.Start();
        Enter(game, RaidType.area_event);
        game.ReadUntil(() => game.TopViewName == Areas);
        game.Settle();
        ExpectShutAt("questButton");

        game.Start();
        Enter(game, RaidType.encore_event);
        game.FollowTips();
        game.Click("normalButton");
        ExpectShutAt("@dialog_button_ok");

        // The 9.5 hours pass while the screen stays open, so the refusal answers the click and not
        // the entering. The 14.5 hours at the end make up 24, which brings back the hour at which
        // the next kind can be opened.
        void ExpectShutAt(string button)
        {
            game.Pass(TimeSpan.FromHours(9.5));
            game.Click(button);
            game.Expect(game.Shows(ErrorNameType.KorvaneGameEventRaidNotOpenError.ToErrorData()!.Message), "a word about the hour");
            game.Back();
            game.Expect(game.TopViewName == EventHand.Top, "the way leads back to the posters");
            game.Pass(TimeSpan.FromHours(14.5));
        }
    }

    /// <summary>
    /// An event that is over sends the player back to the posters, while a refusal at the Guest's
    /// list of rooms leaves the page standing. Both are brought about by planted errors, so the
    /// clock need not move.
    /// </summary>
    [Stop]
    public static void KindsEndUnderTheirScreens(GameSession game)
    {
        (RaidType Kind, string Route)[] doors =
        [
            (RaidType.raid_boss, "raid_boss/top"),
            (RaidType.ranking_event, "ranking_event/index"),
            (RaidType.encore_event, "encore_event/"),
        ];
        game.GoToTown();
        game.Click("@menu.contests");
        game.Click("@menu.events");
        // A pass ends at the posters, and the next GoToEvent relies on that, as the town is not
        // visited again.
        foreach (var (kind, route) in doors)
        {
            game.GoToEvent(IdOf(kind));
            game.Services.Faults.Add($"/api/game_event/{route}=Korvane.GameEvent.RaidNotActiveError:1");
            game.Click("topStartButton");
            game.Expect(game.TopViewName == "CommonDialog", $"a word about the end, at {route}");
            game.Back();
            game.Expect(game.TopViewName == EventHand.Top && game.Shows("@events.show_times"), $"the posters are back, at {route}");
        }

        game.GoToEvent(IdOf(RaidType.raid_boss));
        game.Click("topStartButton");
        // The page is opened once, before the loop, so joinButton has to be there still for the
        // second error.
        foreach (var closure in new[] { "RaidNotActive", "RaidNotOpen" })
        {
            game.Services.Faults.Add($"/api/game_event/raid_boss/room/list=Korvane.GameEvent.{closure}Error:1");
            game.Click("joinButton");
            game.Expect(game.TopViewName == "CommonDialog", $"a word about the {closure}");
            game.Back();
            game.Expect(game.TopViewName == EventHand.Top && game.Shows("@guest.postcards"), "the Guest's page stays");
        }
    }
}

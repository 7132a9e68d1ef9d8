using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Live.GameEvent;
using Thandry.Services.Network;

namespace Korvane.Tour;

/// <summary>The kinds of event that have screens of their own.</summary>
static class EventKindStops
{
    [Stop]
    public static void GuestArrives(GameSession game)
    {
        game.MeetsGuests = true;
        game.GoToTown();
        game.Click("@menu.contests");
        game.WaitFor(() => game.Shows("@guest.arrives.note"), "the guest");
        game.Settle();
        game.Picture();
        game.Click("toEventButton");
        game.WaitFor(() => game.Shows("@guest.postcards"), "the guest's page");

        game.Start();
        game.GoToTown();
        game.Click("@menu.contests");
        game.Expect(!game.Shows("@guest.arrives.note"), "a guest is announced once");
    }

    [Stop]
    public static void GuestAlone(GameSession game)
    {
        Enter(game, RaidType.raid_boss);
        game.FollowTips();
        game.Picture("page");
        Look(game, "rankingButton", "ranking");
        Look(game, "@guest.solo.prizes", "prizes");
        game.Click("soloStart");
        game.Click("@dialog_button_ok");
        SeeOut(game, "result");

        game.Picture("fought");
        game.Click("damageRankingButton");
        game.Expect(game.Layer<TownGameEventRaidBossRankingLayer>().Properties is { Damage: > 0, Rank: > 0 }, "the blow is ranked");
        game.Picture("damage");
        game.Click("@kinds.ranking.prizes");
        game.Picture("places");
        game.Back();
        game.Back();
        game.Expect(game.Shows("@events.show_times"), "the posters are back");
    }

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
        game.Expect(!game.Shows("@wind.catch") && !game.Shows("@wind.calm"), "the wind blows");

        game.Click("rankingButton");
        game.Picture("ranking");
        game.Click("@bill.headliner");
        game.Picture("of-headliner");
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

        game.Pass(TimeSpan.FromDays(1));
        game.Start();
        Enter(game, RaidType.ranking_event);
        game.Expect(game.Shows("@bill.period.FinalPrevious"), "it is the interval");
        game.Picture("interval");

        game.Pass(TimeSpan.FromDays(1));
        game.Start();
        Enter(game, RaidType.ranking_event);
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
    }

    [Stop]
    public static void PrizeByPost(GameSession game)
    {
        Enter(game, RaidType.ranking_event);
        game.Click("requestButton");
        game.Picture();
    }

    [Stop]
    public static void AllHandsRanking(GameSession game)
    {
        Choose(game, RaidType.guild_event, Preset.Veteran);
        game.Picture("top");
        Look(game, "rankingButton", "ranking");
        game.Click("@events.prizes");
        game.Picture("places");
        game.Click("@kinds.point_prizes");
        game.Picture("points");
    }

    [Stop]
    public static void OnTour(GameSession game)
    {
        const string Areas = "TownGameEventAreaEventQuestSelect";
        Enter(game, RaidType.area_event, Preset.Veteran);
        game.WaitFor(() => game.TopViewName == "StoryScenePop", "the first scene");
        ReadOn();
        game.Picture("first");
        Fight(game);

        game.WaitFor(() => game.TopViewName == "StoryScenePop", "the scene of the next stop");
        ReadOn();
        var strip = game.Layer<TownGameEventAreaEventQuestSelectLayer>().areaSelector;
        game.Expect(strip.SelectionModel is { IsLocked: false, Area.Id: 2 }, "the next stop has opened");
        game.Picture("second");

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
        game.Click("cancelButton");
        game.Back();
        Fight(game);
        game.Expect(game.Shows("@events.quest.won"), "the first turn of the bill is won");
        game.Picture("won");
    }

    [Stop]
    public static void NightBegins(GameSession game)
    {
        BeginNight(game, "hardButton", Preset.Mid, () =>
        {
            game.Picture("difficulty");
            Look(game, "memberButton", "who");
            Look(game, "rewardButton", "prizes");
        });
        game.Picture("map");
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
    }

    [Stop]
    public static void NightToBreakfast(GameSession game)
    {
        BeginNight(game, "normalButton", Preset.Veteran);
        game.Click("@kinds.watch");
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

        game.Pass(TimeSpan.FromDays(1));
        game.Start();
        Enter(game, RaidType.encore_event);
        Headless.Run(1.5f);
        CloseTips(game);
        game.Click("resetButton");
        game.Click("@EncoreEventConfirmDialog-ButtonOk");
        game.Click("hardButton");
        game.Click("@dialog_button_ok");
        game.Expect(Events.EncoreEvent is { TotalPoint: > 0, MapModel.IsAllCleared: false }, "a new night keeps the points");
    }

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
        foreach (var (kind, route) in doors)
        {
            game.GoToEvent(IdOf(kind));
            game.Services.Faults.Add($"/api/game_event/{route}=Korvane.GameEvent.RaidNotActiveError:1");
            game.Click("topStartButton");
            game.Expect(game.TopViewName == "CommonDialog", $"a word about the end, at {route}");
            game.Back();
            game.Expect(game.TopViewName == EventHand.Top && game.Shows("@events.show_times"), $"the posters are back, at {route}");
        }
    }

    static GameEventEntity Events => EntityRepository.Get<GameEventEntity>();

    static int IdOf(RaidType kind) => Events.RaidInfos!.First(info => info.RaidType == kind).raid_id;

    static void Choose(GameSession game, RaidType kind, Preset? player = null)
    {
        game.GoToTown(player);
        game.Click("@menu.contests");
        game.Click("@menu.events");
        game.GoToEvent(IdOf(kind));
    }

    static void Enter(GameSession game, RaidType kind, Preset? player = null)
    {
        Choose(game, kind, player);
        game.Click("topStartButton");
    }

    static void BeginNight(GameSession game, string difficulty, Preset player, Action? beforeChoosing = null)
    {
        Enter(game, RaidType.encore_event, player);
        CloseTips(game);
        beforeChoosing?.Invoke();
        game.Click(difficulty);
        game.Click("@dialog_button_ok");
    }

    static void CloseTips(GameSession game)
    {
        while (game.NextTip is { } tip)
            game.Click(tip);
    }

    static void Look(GameSession game, string button, string picture)
    {
        game.Click(button);
        game.Picture(picture);
        game.Back();
    }

    static void Fight(GameSession game)
    {
        if (game.TopViewName == EventHand.QuestList)
            game.ChooseQuest(1);
        else
            game.Click("questButton");
        game.Click(game.Shows("@events.rooms.quick") ? "quickJoinButton" : "okButton");
        SeeOut(game, "result");
    }

    /// <summary>From the curtain's rise until the result has been put away.</summary>
    static void SeeOut(GameSession game, string? picture = null)
    {
        game.WaitLongFor(() => game.TopViewName == "Battle" || IsAtResult(), "the curtain");
        game.Settle();
        if (game.TopViewName == "Battle")
        {
            game.WaitForResult();
            game.Back();
        }
        game.WaitFor(IsAtResult, "the result");
        var result = game.TopViewName!;
        Headless.Run(10);
        game.PutAwayUntil(result);
        if (picture is not null)
            game.Picture(picture);
        while (IsAtResult())
            game.Click("closeButton");

        bool IsAtResult() => game.TopViewName is EventHand.Result or "TownGameEventEncoreEventLiveResult";
    }
}

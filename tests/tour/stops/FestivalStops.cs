using Korvane.Network.Protobufs;
using Korvane.Services;
using Korvane.Town.Battle;
using Pellox.Town.Live.Gvg;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Korvane.Tour;

public static class FestivalStops
{
    static int OwnSiteId => War.Sites!.First(site => IsOwn(site.DefenseGuildId)).Id;

    /// <summary>Line up, dare, win a place, be played back at, and find the prizes among the parcels.</summary>
    [Stop]
    public static void FestivalEvening(GameSession game)
    {
        game.GoToFestival(onEach: () => game.Picture(game.TopViewName));
        var war = War;
        game.Picture("dares");
        game.OpenSite(OwnSiteId);
        game.Click("memberSelectButton");
        var free = war.GetRemainingMemberCount();
        game.ClickCell(game.Layer<TownGvgMemberSelectLayer>().scroll, 7);
        game.Picture("choosing");
        game.LineUp(5);
        game.Expect(war.GetRemainingMemberCount() == free - 6, "six stand in the Hosts' line");
        game.Picture("hosts");
        game.Back();

        var wanted = war.Sites!.Where(site => war.CanDeclareWar(site.Id)).MaxBy(site => site.DefenseGuildId)!;
        game.OpenSite(wanted.Id);
        game.Picture("place");
        game.Click("entryButton");
        game.Expect(IsOwn(wanted.AttackGuildId) && war.WarDeclarableCount == 1, "the Dare stands");
        game.Click("zoomButton");
        game.Picture("dared");

        game.PassUntil(20);
        game.Expect(war.InternalStatus == GvgServerInternalStatus.conquer, "the shows have begun");
        game.Picture("begun");
        game.Click("siteButton");
        game.Click("memberSelectButton");
        game.LineUp(6);
        game.Back();
        for (var beat = 0; game.TopViewName == "TownGvgBattleStatus" && beat < 200; beat++)
            game.Pass(TimeSpan.FromSeconds(5));
        game.Expect(game.TopViewName == "TownGvgMap" && IsOwn(wanted.DefenseGuildId), "the place is lit in the guild's colours");
        game.Expect(wanted.IsPreparationCounterAttack, "its former Hosts get ready to play back");
        game.Picture("lit");

        game.Pass(TimeSpan.FromSeconds(90));
        game.WaitFor(() => wanted.AttackEntriesCount > 0, "the former Hosts to play back");
        game.PassUntil(20, 14, 59);
        Headless.Run(2);
        game.Expect(game.Find("noticeText") is not null, "the points of half time are told");
        game.Picture("half-time");
        game.PassUntil(20, 30);
        Headless.Run(3);
        game.Expect(war.InternalStatus == GvgServerInternalStatus.post_conquer && war.GetRemainingMemberCount() == free, "all are home");
        game.Picture("night");
        game.Services.Game.EditPlayer(ledger => game.Expect(
            ledger.Player.Festival.OwnPoints > 0
                && ledger.Player.Parcels.Exists(parcel => parcel.Goods is { Type: ItemType.medal, Id: 320 }),
            "the points are counted and the Buttons posted"));
        game.Back();
        game.Expect(game.TopViewName == "TownHome" && GvgVessaHandler.Current is null, "the session has ended with the map");
    }

    [Stop]
    public static void FestivalReplay(GameSession game)
    {
        game.GoToFestival(Preset.Mid);
        game.PassUntil(20, 0, 40);
        var busy = War.Sites!.Where(site => site is { AttackGuildId: not 0, IsOwnerFixed: false, IsPreparationCounterAttack: false })
            .MaxBy(site => site.DefenseEntriesCount)!;
        game.OpenSite(busy.Id);
        game.Click("siteButton");
        var shows = War.BattleInfo!.BattleLogInfoList;
        var count = shows.Count;
        game.WaitFor(() => shows.Count > count, "the next show");
        Headless.Run(1.5f);
        game.Picture("live");
        game.Click("detailButton", 1);
        game.Picture("line");
        game.Back();
        game.Click("replayButton");
        game.Expect(game.Layer<BattleLayer>().Context.BattleResult.GameMode == GameMode.gvg, "the show is replayed");
        Headless.Run(5);
        game.Picture("replay");
        game.Back();
        game.Expect(game.TopViewName is "TownGvgBattleStatus" or "TownGvgMap", "the replay leads back");
    }

    [Stop]
    public static void FestivalChat(GameSession game)
    {
        const string Loud = "<size=90>Ladder's here</size>";
        game.GoToFestival(Preset.Mid);
        game.Click(Scenes.Find<GvgChatArea>()!.button);
        game.Type("inputField", Loud);
        game.Click(Scenes.Find<GvgChatDetailArea>()!.submitButton);
        game.Expect(War.ChatMessageList.Any(line => line.Message == Loud), "the post has come back");
        game.Pass(TimeSpan.FromSeconds(5));
        var stamps = Scenes.Find<GvgChatDetailArea>()!.stampWindow;
        game.ClickCell(stamps.scroll, 0);
        game.Click(stamps.previewStamp.submitButton);
        game.Expect(War.ChatMessageList[^1].IsStamp, "the sticker has come back");
        game.Picture();
        game.Back();
        game.Picture("closed");
    }

    [Stop]
    public static void FestivalStandings(GameSession game)
    {
        game.GoToFestival(Preset.Mid);
        game.Click("areaButton");
        game.Picture("places");
        game.Back();
        game.Click("informationButton");
        game.Picture("ranking");
        game.Click("@war.ranking.season");
        game.Click("changeWeekButton");
        game.Picture("last-week");
        game.Click("pointRewardButton");
        game.Picture("own-prizes");
        game.Back();
        game.Click("classInformationButton");
        game.Picture("leagues");
        game.Click("detailButton", 3);
        game.Picture("weekly-prizes");
        game.Back();
        game.Click("rankingButton", 3);
        game.Picture("table");
        var table = game.Layer<TownGvgClassRankingDialogLayer>();
        game.Click("watchButton", Array.FindIndex(table.Properties.RankingModels, row => row.battle_group_id == 2));
        game.WaitForMap();
        game.Expect(War is { IsOwnTour: false, IsInitializedVessa: true }, "another group is watched");
        game.Picture("watching");
        game.Back();
        game.WaitForMap();
        game.Expect(War is { IsOwnTour: true, IsInitializedVessa: true }, "Back leads to the guild's own map");
    }

    [Stop]
    public static void FestivalTroubles(GameSession game)
    {
        game.Services.Faults.Add("/realtime/request_get_info=slow:1");
        game.KnockAtFestival(Preset.Mid);
        game.Picture("waiting");
        GoHomeFrom("TownGvgVessaTimeoutDialog");

        game.GoToFestival();
        game.Services.Realtime.Announce(GvgSectionType.notice_kick, new GvgNoticeKick { KickType = (int)GvgKickType.maintenance });
        GoHomeFrom("GvgMaintenanceDialog");

        game.GoToFestival();
        game.OpenSite(OwnSiteId);
        game.Services.Faults.Add("/realtime/request_get_site_info=refused:1");
        game.Click("siteButton");
        GoHomeFrom("TownGvgVessaSessionErrorDialog");

        void GoHomeFrom(string dialog)
        {
            game.WaitFor(() => game.Shows($"@{dialog}-Message"), dialog);
            game.Settle();
            game.Picture(dialog);
            game.Click("@dialog_button_home");
            game.WaitFor(() => game.TopViewName == "TownHome", "the home screen");
            game.Settle();
        }
    }
}

/*
 * Takes the game through the Square Festival: an evening of shows, a replay, the chat, the
 * standings, a shortened day, the season's calendar, visitors without a guild, long names and
 * failures. Stops enter through KnockAtFestival or GoToFestival, move the services' clock with
 * Pass or PassUntil, and then read War, which the running session keeps up to date. Places and
 * lists taken from War are held across those steps and read again. GoHomeFrom ends the visits that
 * a dialog cuts short.
 */
using Korvane.Services;
using Korvane.Town.Battle;
using Pellox.Town.Live.Gvg;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Korvane.Tour;

/// <summary>
/// PassUntil subtracts the present time of day from the wanted one: from 19:55 to 20:00 it passes
/// five minutes, while an hour already gone by would give a negative span. Steps with fixed times
/// must therefore stay in order, and what lies between them must not overrun the next.
/// </summary>
public static class FestivalStops
{
    /// <summary>
    /// Looked up on each use, so it needs a loaded War and a place that the guild holds at that
    /// moment; First throws otherwise.
    /// </summary>
    static int OwnSiteId => War.Sites!.First(site => IsOwn(site.DefenseGuildId)).Id;

    /// <summary>Line up, dare, win a place, be played back at, and find the prizes among the parcels.</summary>
    [Stop]
    public static void FestivalEvening(GameSession game)
    {
        game.GoToFestival(onEach: () => game.Picture(game.TopViewName));
        var (war, pointsBefore) = (War, War.CurrentPlayerTourPoint);
        game.Picture("dares");
        game.OpenSite(OwnSiteId);
        game.Click("memberSelectButton");
        var free = war.GetRemainingMemberCount();
        game.ClickCell(game.Layer<TownGvgMemberSelectLayer>().scroll, 7);
        game.Picture("choosing");
        // The cell at index 7 is chosen already, and LineUp adds those at 0 to 4, which makes the
        // six that the next check takes off the free ones.
        game.LineUp(5);
        game.Expect(war.GetRemainingMemberCount() == free - 6, "six stand in the Hosts' line");
        game.Picture("hosts");
        game.Back();

        // The highest guild id favours a place that a guild holds, as the later checks need Hosts
        // who lose it and play back. The same object is read to the end, so the session has to
        // update places and not replace them.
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
        // The screen gives way to the map by itself when the place is decided. At most 200 beats
        // of 5 seconds pass, 1000 seconds in all, so shows without a decision fail the next check
        // and do not hang the stop.
        for (var beat = 0; game.TopViewName == "TownGvgBattleStatus" && beat < 200; beat++)
            game.Pass(TimeSpan.FromSeconds(5));
        game.Expect(game.TopViewName == "TownGvgMap" && IsOwn(wanted.DefenseGuildId), "the place is lit in the guild's colours");
        game.Expect(wanted.IsPreparationCounterAttack, "its former Hosts get ready to play back");
        game.Picture("lit");
        game.OpenSite(wanted.Id);
        game.Click("siteButton");
        game.Expect(war.BattleInfo!.BattleLogInfoList is [.., var decisive] && decisive.IsAttackerWin(), "the show that lit it is kept");
        game.Picture("kept");
        game.Back();

        game.Pass(TimeSpan.FromSeconds(90));
        game.WaitFor(() => wanted.AttackEntriesCount > 0, "the former Hosts to play back");
        game.PassUntil(20, 14, 59);
        // Two seconds from 20:14:59 carry the clock over 20:15, so that the notice of the points
        // is caught while it shows.
        Headless.Run(2);
        game.Expect(game.Find("noticeText") is not null, "the points of half time are told");
        game.Picture("half-time");
        game.PassUntil(20, 30);
        Headless.Run(3);
        game.Expect(war.InternalStatus == GvgServerInternalStatus.post_conquer && war.GetRemainingMemberCount() == free, "all are home");
        game.Picture("night");
        game.Services.Game.EditPlayer(ledger => game.Expect(
            ledger.Player.Parcels.Exists(parcel => parcel.Message.English == "For the places your guild lit in the evening."),
            "the Buttons are posted"));
        game.Click("informationButton");
        game.Click("pointRewardButton");
        game.Expect(war.CurrentPlayerTourPoint > pointsBefore, "the prizes go by today's points");
        game.Picture("prizes");
        game.Back();
        game.Back();
        game.OpenSite(wanted.Id);
        game.Back();
        game.Expect(game.TopViewName == "TownGvgMap", "Back closes the page of a place first");
        game.Back();
        game.Expect(game.TopViewName == "TownHome" && GvgVessaHandler.Current is null, "the session has ended with the map");
    }

    [Stop]
    public static void FestivalReplay(GameSession game)
    {
        game.GoToFestival(Preset.Mid);
        game.PassUntil(20, 0, 40);
        // Leaves out places without a challenger, settled ones and those in preparation. The pair
        // is compared from the left and true counts as more than false, so an own place with 2
        // entries beats a foreign one with 9.
        var busy = War.Sites!.Where(site => site is { AttackGuildId: not 0, IsOwnerFixed: false, IsPreparationCounterAttack: false })
            .MaxBy(site => (IsOwn(site.DefenseGuildId), site.DefenseEntriesCount))!;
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
        game.Expect(IsOwn(busy.DefenseGuildId) && game.Layer<BattleLayer>().Context.IsPlayerRight, "its Hosts are the player's Mates");
        Headless.Run(5);
        game.Picture("replay");
        game.Back();
        // Both will do, since the status screen gives way to the map if the place is decided
        // during the replay.
        game.Expect(game.TopViewName is "TownGvgBattleStatus" or "TownGvgMap", "the replay leads back");
    }

    [Stop]
    public static void FestivalChat(GameSession game)
    {
        // Holds a size tag, and the checks compare the whole text, so it has to come back with the
        // tag unchanged.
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
        game.Type("inputField", Loud);
        game.Click(Scenes.Find<GvgChatDetailArea>()!.closeButton);
        game.Picture("closed");

        game.OpenSite(OwnSiteId);
        game.Click("siteButton");
        // The map beneath has a chat area too, so the search is kept to the status screen.
        game.Click(game.Layer<TownGvgBattleStatusLayer>().Node.GetAllBelow<GvgChatArea>().First().button);
        game.Expect(game.Find("inputField").Get<TextField>()!.Value == Loud, "what is not sent yet waits in the field of every screen");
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
        game.Expect(War.ReceivedPlayerRewardIds is [_, ..], "a player with a past has had some of the prizes");
        game.Picture("own-prizes");
        game.Back();
        game.Click("classInformationButton");
        game.Picture("leagues");
        game.Click("detailButton", 3);
        game.Picture("weekly-prizes");
        game.Back();
        game.Click("rankingButton", 3);
        game.Picture("table");
        game.Click("guildDetailButton");
        game.Picture("guild");
        game.Back();
        var table = game.Layer<TownGvgClassRankingDialogLayer>();
        // The row's position serves as the index of its button, so the models and the buttons have
        // to be in the same order; without a group 2 the index would be -1.
        game.Click("watchButton", Array.FindIndex(table.Properties.RankingModels, row => row.battle_group_id == 2));
        game.WaitForMap();
        game.Expect(War is { IsOwnTour: false, IsInitializedVessa: true }, "another group is watched");
        game.Picture("watching");
        game.Back();
        game.WaitForMap();
        game.Expect(War is { IsOwnTour: true, IsInitializedVessa: true }, "Back leads to the guild's own map");
    }

    /// <summary>Two whole days, one after the other, at an hour when the usual one has no shows.</summary>
    [Stop]
    public static void FestivalQuickDay(GameSession game)
    {
        game.Services.HasQuickFestival = true;
        game.GoToFestival();
        // The messages tell only of changes, so the phase on arrival is put in by hand; it is the
        // first of the nine in the check below.
        List<GvgServerInternalStatus> phases = [War.InternalStatus];
        var (takings, start) = (0, game.Services.Clock.Now);
        GvgVessaMessageBroker.Current.Subscribe<VessaReceivedChangeInternalStatusMessage>(_ => phases.Add(War.InternalStatus));
        GvgVessaMessageBroker.Current.Subscribe<VessaReceivedChangeOwnerMessage>(_ => takings++);
        game.Click("zoomButton");
        game.Picture("morning");
        // Half a minute a step, for about eight minutes by the clock; if the day took longer, the
        // list of phases would come out short and the check would fail.
        while (War.InternalStatus != GvgServerInternalStatus.post_conquer && game.Services.Clock.Now < start.AddMinutes(8))
            game.Pass(TimeSpan.FromSeconds(30));
        game.Expect(phases.Select(phase => (int)phase).SequenceEqual([23, 31, 32, 41, 42, 51, 52, 61, 62]), "every phase has come in turn");
        game.Expect(takings > 0, "a place has changed hands");
        game.Back();
        game.GoToFestival();
        game.Expect(War.InternalStatus == GvgServerInternalStatus.pre_declare_war, "the next visit brings the next day");

        game.Click(Scenes.Find<GvgChatArea>()!.button);
        // Stops five seconds short, so that the shows end while the chat is open and the game is
        // running. With ten minutes to go, 9:55 would pass.
        game.Pass(War.Schedule.ConquerEndAt - ServerDateTime.Now - TimeSpan.FromSeconds(5));
        game.WaitFor(() => War.InternalStatus == GvgServerInternalStatus.post_conquer, "the end of the shows");
        Headless.Run(1);
        game.Picture("end");
        game.WaitFor(() => Scenes.Find<GvgNoticePoint>()!.timeline.Node.ActiveSelf, "the day's points");
        Headless.Run(1);
        game.Picture("points");
    }

    /// <summary>The draw on a Monday, the results on the season's last Sunday, and the next season.</summary>
    [Stop]
    public static void FestivalCalendar(GameSession game)
    {
        game.Services.Clock.Shift = TimeSpan.FromDays(-1);
        game.SetClock(5);
        game.KnockAtFestival();
        game.Expect(game.TopViewName == "TownHome" && game.Shows("@BattleButtonGvg-05"), "the map is shut during the draw");
        game.Picture("draw");
        game.PassUntil(6);
        // The top view is still TownHome, with the contests opened on it; Back puts them away, so
        // that the next knock finds the home screen as it expects.
        game.Back();
        game.GoToFestival();

        game.Services.Clock.Now = War.CurrentSeason!.EndAt.AddHours(-12);
        game.Start();
        game.GoToFestival(onEach: () => game.Picture(game.TopViewName));
        game.Expect(War.PreviousSeasonRanking.season_id == SeasonId, "the season that has just ended is announced");
        game.OpenSite(1);
        game.Expect(game.Shows("@war.results") && !game.Shows("@war.watch_shows"), "there is only the result to look at");
        game.Picture("results");

        List<string?> announced = [];
        // Saved before the restart, so that the game remembers which results it has announced.
        // From twelve hours before the season's end, one day more leads to twelve hours after it.
        Settings.Save();
        game.Services.Clock.Shift += TimeSpan.FromDays(1);
        game.Start();
        game.GoToFestival(onEach: () => announced.Add(game.TopViewName));
        // Exactly three, the last of any kind; a result told again would make the list longer or
        // change its order.
        game.Expect(announced is ["TownGvgSeasonMusic", "TownGvgClassAnnouncement", _], "the new season is announced, and no result twice");
    }

    /// <summary>Without a guild, or with one founded since the draw, one may watch until the others line up.</summary>
    [Stop]
    public static void FestivalOutsider(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Services.Game.EditPlayer(ledger => ledger.Player.LeaveGuild());
        game.KnockAtFestival();
        game.Picture("leagues");
        game.Click("rankingButton", 0);
        game.Picture("empty-table");
        game.Back();
        game.Click("rankingButton", 3);
        game.Click("watchButton");
        game.WaitForMap();
        game.Expect(War is { IsOwnTour: false, IsInitializedVessa: true }, "a group is watched");
        game.Click("areaButton");
        game.Click("filterButton");
        game.Picture("no-places");
        game.Back();
        game.PassUntil(19, 55);
        game.GoHomeFrom("GvgConquerStandbyPeriodDialog");

        game.PassUntil(20);
        // Guilds[^1] is the guild just added, and joining at ledger.Now comes after the draw, so
        // the guild has no group to play in.
        game.Services.Game.EditPlayer(ledger =>
        {
            ledger.Player.Guilds.Add(new() { Id = 99, IconId = 1, BackgroundId = 1, Name = new("The Latecomers", "おくれてきた一座") });
            ledger.Player.Join(ledger.Player.Guilds[^1], GuildMemberRoleType.admin, ledger.Now);
        });
        game.KnockAtFestival();
        game.Picture("not-drawn");
        game.Click("@dialog_button_ok");
        game.Expect(game.TopViewName == "TownGvgClassInformationDialog", "the leagues follow");
    }

    [Stop]
    public static void FestivalLongNames(GameSession game)
    {
        Words wide = new("Wm. Wombwell's Mummers", "とてもながいなまえのギルド");
        game.GoToTown(Preset.Veteran);
        // The names are changed on the ledger before the festival opens, so that its first answers
        // carry them.
        game.Services.Game.EditPlayer(ledger =>
        {
            ledger.Player.Guilds.ForEach(guild => guild.Name = wide);
            ledger.Player.Name = wide.In(ledger.Player.Language);
        });
        game.GoToFestival();
        game.OpenSite(OwnSiteId);
        game.Picture("place");
        game.Click("siteButton");
        game.Picture("before-shows");
        game.Click("memberSelectButton");
        game.LineUp(6);
        game.Back();
        game.PassUntil(20, 1, 30);
        game.Picture("shows");
    }

    [Stop]
    public static void FestivalTroubles(GameSession game)
    {
        // One call fails, so the first visit goes without its information and ends in the timeout,
        // while the next one gets through.
        game.Services.Faults.Add("/realtime/request_get_info=404:1");
        game.KnockAtFestival(Preset.Mid);
        game.Picture("waiting");
        game.GoHomeFrom("TownGvgVessaTimeoutDialog");

        // The home screen is on top, so KnockAtFestival ignores the default preset and the Mid
        // player goes on.
        game.GoToFestival();
        new FestivalConsole(game.Services).Run("kick maintenance");
        game.GoHomeFrom("GvgMaintenanceDialog");

        game.GoToFestival();
        game.OpenSite(OwnSiteId);
        game.Services.Faults.Add("/realtime/request_get_site_info=refused:1");
        game.Click("siteButton");
        game.GoHomeFrom("TownGvgVessaSessionErrorDialog");
    }

    static void GoHomeFrom(this GameSession game, string dialog)
    {
        game.WaitFor(() => game.Shows($"@{dialog}-Message"), dialog);
        game.Settle();
        game.Picture(dialog);
        game.Click("@dialog_button_home");
        game.WaitFor(() => game.TopViewName == "TownHome", "the home screen");
        game.Settle();
    }
}

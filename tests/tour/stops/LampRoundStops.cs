/*
 * Plays the contest of lamps from the map: attacking, guarding, losing a lamp, the evening's
 * count, entry into a group and the choice of the cast. Most stops begin with GoToMap, pick a site
 * by its state instead of by a fixed id, and open it with ClickLamp; ChooseTeam then fills the
 * team. Time is moved with Pass or PassQuietly, often by exactly what is left until an arrival or
 * a phase. The results are checked on the client's Map, and where the stored side matters also
 * through Saved.
 */
using Korvane.Common.LiveResult;
using Korvane.Services;
using Korvane.Town.Battle;
using Korvane.Town.Member.LinkSkill;
using Korvane.Town.MultiPvp;
using Korvane.Town.Produce;
using Pellox.Outside;
using Pellox.Sound;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Tour;

public static class LampRoundStops
{
    /// <summary>
    /// Takes the steps of GoToMap by hand, because the league and the report, which the other stops
    /// only pass by, are pictured here on the way.
    /// </summary>
    [Stop]
    public static void LampRoundMap(GameSession game)
    {
        game.GoToContest("@menu.round");
        Headless.Run(1);
        game.Picture("league");
        game.Back();
        game.WaitFor(() => game.TopViewName == "TownMultiPvpSituation", "the report");
        Headless.Run(2.5f);
        game.Picture("situation");
        game.Back();
        game.Picture();
        game.Click("logButton");
        game.Picture("log");
        game.Back();
        game.Click("playerName", 2);
        game.Click("siteListButton");
        game.Picture("lamps");
        game.Click("mapButton");
        Headless.Run(.5f);
        game.Picture("lamp");
        game.Click("siteButton");
        game.Picture("detail");
        game.Click("@round.all_teams");
        game.Picture("teams");
        game.Click("@round.to_stage");
        game.Click("historyButton");
        game.Picture("history");
        game.Back();
        game.Back();
        game.Click("rankingButton");
        game.Picture("week");
        foreach (var tab in new[] { "season", "prizes.week", "prizes.season" })
        {
            game.Click($"@round.{tab}");
            game.Picture(tab);
        }
        game.Click("earnBonusButton");
        game.Picture("hat");
    }

    [Stop]
    public static void LampRoundLighting(GameSession game)
    {
        game.GoToMap();
        // Takes the easiest lamp that nobody is on the way to. Defending teams weigh ten times a
        // level: an undefended lamp of level 5 scores 5 and is taken before one of level 3 with
        // one team, which scores 13.
        var siteId = Sites.Where(site => Map.CanAttackSite(site.Id) && Map.GetEntryCount(site.Id) == 0)
            .MinBy(site => Map.GetDefenseCount(site.Id) * 10 + LevelOf(site.Id))!.Id;
        // Kept to show the price of a team: sending five performers must lower this count by five.
        var oil = Map.GetUseableUnitCount();
        ClickLamp(game, siteId);
        game.Click("attackButton");
        game.Click("siteDetailButton");
        game.Click("attackButton");
        // The last cell is expected to hold somebody who is already out. Clicking it must lead to
        // the list of sites and not add the performer to the team.
        game.ClickCell(game.Layer<TownMultiPvpTeamSelectLayer>().scroll, Map.PlayerSubUnits.Length - 1);
        game.Expect(game.TopViewName == "TownMultiPvpSiteList", "somebody who is out shows where");
        game.Back();
        game.Click("decideButton");
        game.Expect(game.TopViewName == "TownMultiPvpTeamSelect", "an empty team stays");
        game.Picture("nobody");
        // The team sheet was reached through the lamp's detail page, but closing it must skip that
        // page and land on the map.
        game.Click("closeButton");
        game.Expect(game.TopViewName == MapViewName, "the way to the map, past the lamp's page");
        game.Click("attackButton");
        var places = game.Layer<TownMultiPvpTeamSelectLayer>().selectedUnitCells;
        // A drag between places before anybody has been chosen in the reopened sheet. The drag
        // that decides the order follows after ChooseTeam.
        PointerScript.Drag(PointerScript.CenterOf(places[2].Node), PointerScript.CenterOf(places[0].Node));
        ChooseTeam(game, 5);
        // The strongest free performer is expected in the first cell, and so in place 0 after
        // ChooseTeam. The drag moves that performer to place 2, which is why the stored team is
        // checked at index 2.
        var strongest = Map.PlayerSubUnits.Where(unit => !unit.IsUsed).MaxBy(unit => unit.player_sub_unit.total_battle_point)!;
        PointerScript.Drag(PointerScript.CenterOf(places[0].Node), PointerScript.CenterOf(places[2].Node));
        game.Settle();
        game.Picture("team");
        game.Click("decideButton");
        // Read from the stored player and not from the client, so this proves that the order was
        // really sent.
        var sent = game.Saved(player => player.Round.Map!.Lamp(siteId).Visitors[0].MemberIds);
        game.Expect(sent[2] == strongest.player_sub_unit.player_sub_unit_id, "the team goes in the order that it was dragged into");
        game.Expect(Map.GetEntryCountMySelf(siteId) == 1 && Map.GetUseableUnitCount() == oil - 5, "the team is on its way");
        game.PassQuietly(TimeSpan.FromSeconds(50));
        game.Picture("walking");

        ClickLamp(game, siteId);
        game.Click("siteButton");
        game.Picture("coming");
        // Passes just the time left until the team arrives, so that the show begins while the
        // lamp's page is open.
        game.PassQuietly(Map.SiteEntries.First(entry => entry.IsMySelf).ArrivalScheduleAt - ServerDateTime.Now);
        Headless.Run(2.2f);
        game.Picture("show");
        game.PassQuietly(TimeSpan.FromSeconds(9));
        game.Picture("won");
        game.WaitFor(() => game.TopViewName == MapViewName, "the way back to the map");
        Headless.Run(1.2f);
        game.Picture("lit");
        // Winning does two things: the lamp changes hands, and the team that won stays there as
        // its one guard.
        game.Expect(Map.IsOwnerSite(siteId) && Map.GetDefenseCount(siteId) == 1, "the winners guard the lamp");

        game.PassQuietly(TimeSpan.FromSeconds(15));
        ClickLamp(game, siteId);
        game.Click("siteButton");
        // Calling the guard back brings the count to 0, and a second team brings it to 1 again.
        // The last release finds the button grey, so the click must change nothing and the count
        // stays at 1.
        game.Click("releaseButton");
        game.Click("@dialog_button_ok");
        game.Expect(Map.GetDefenseCount(siteId) == 0, "the team is back");
        game.Click("defenseButton");
        ChooseTeam(game, 5);
        game.Click("decideButton");
        game.Expect(Map.GetDefenseCount(siteId) == 1, "another team stands guard");
        game.Picture("guarded");
        game.Click("releaseButton");
        game.Expect(game.Find("releaseButton").HasState(States.Grey) && Map.GetDefenseCount(siteId) == 1, "a team without oil stays");
    }

    /// <summary>The refusal and the map's news both lead away from there.</summary>
    [Stop]
    public static void LampRoundLost(GameSession game)
    {
        game.GoToMap();
        // Needs an own lamp with room for one more team. The starting place is left out, and the
        // var pattern only names the two numbers of TeamsAt, so that they can be compared.
        var siteId = Sites.First(site =>
            !site.StartPosition && Map.IsOwnerSite(site.Id) && TeamsAt(site.Id) is var (teams, most) && teams < most).Id;
        ClickLamp(game, siteId);
        game.Click("defenseButton");
        ChooseTeam(game, 5);
        // Hands the lamp to another seat in the stored game only, after the team is chosen and
        // before it is sent. The client still believes that it owns the lamp, so the order is
        // refused.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Round.Map!.Lamp(siteId).Seat++);
        game.Click("decideButton");
        Headless.Run(1);
        game.Expect(game.TopViewName == MapViewName && !Map.IsOwnerSite(siteId), "the map shows that the lamp is lost");
    }

    [Stop]
    public static void LampRoundStrays(GameSession game)
    {
        game.GoToMap();
        // Only a lamp with an NPC setting will do, because this stop is about beating its Strays
        // and not another troupe.
        var siteId = Sites.First(site => Map.CanAttackSite(site.Id) && Map.GetNpcSettingId(site.Id) != 0).Id;
        ClickLamp(game, siteId);
        game.Click("siteButton");
        game.Click("attackButton");
        ChooseTeam(game, 5);
        game.Click("decideButton");
        ClickLamp(game, siteId);
        game.Click("siteButton");
        // The arrival is read from the player's own entry, as entries of other troupes may be on
        // the same map.
        game.PassQuietly(Map.SiteEntries.First(entry => entry.IsMySelf).ArrivalScheduleAt - ServerDateTime.Now);
        game.Strip("show", 2.2f);
        game.WaitFor(() => game.Layer<TownMultiPvpSiteDetailLayer>().battleDetailButton.Node.ActiveSelf, "the result");
        Headless.Run(1);
        game.Picture("result");
        game.Click("battleDetailButton");
        Headless.Run(6);
        game.Picture("replay");
        game.Back();
        game.Expect(game.TopViewName == "TownMultiPvpSiteDetail", "the way back to the lamp");

        // So deep that the map's own layer is unloaded, and on through the end of the day's play.
        game.Click("historyButton");
        // The history can hold entries whose button can't be pressed, so the first one that is
        // interactable is taken.
        game.Click(game.Pressables().First(node => node.Name == "detailButton" && node.Get<CommonPushButton>()!.IsInteractable));
        game.LeaveBattle();
        game.Back();
        // The number of log entries before the jump. It has to grow although the map's own layer
        // is no longer loaded, which shows that the polling doesn't hang on that layer.
        var news = Map.LogList.Count;
        game.PassQuietly(Round.EndBattlePhaseAt.AddMinutes(2) - ServerDateTime.Now);
        game.Expect(Map.LogList.Count > news, "the map is still asked for");
        game.Expect(ComponentLocator.Get<BgmSwitcher>().CurrentBgm == "night", "the music follows the hour");
    }

    [Stop]
    public static void LampRoundEvening(GameSession game)
    {
        game.GoToMap();
        // The whole group's points before the evening. Only the sum is compared, so it doesn't
        // matter whose lamps bring the points.
        var points = Map.BattleGroupPlayers.Sum(player => player.week_ranking_point);
        // Makes the regular request for the map's changes fail during the two hours that follow,
        // so that the retry dialog comes up. The rest of the evening is passed only after the
        // retry.
        game.Services.Faults.Add("/api/multi_pvp/map_difference=500:1");
        game.PassQuietly(TimeSpan.FromHours(2));
        game.Click("@dialog_button_retry");
        game.PassQuietly(TimeSpan.FromHours(3) + TimeSpan.FromMinutes(2));
        Headless.Run(4);
        game.Picture();
        game.Expect(Map.BattleGroupPlayers.Sum(player => player.week_ranking_point) > points, "the lamps were counted");

        game.Click("logButton");
        game.Back();
        // Picks the site from a log entry of a defense that was won, so that its history is sure
        // to hold a battle to replay.
        ClickLamp(game, Map.LogList.Last(log => log.ProgressStatus == MultiPvpProgressStatus.defense_win).site_id);
        game.Click("siteButton");
        game.Click("historyButton");
        game.Picture("history");
        game.Click(game.Pressables().First(node => node.Name == "detailButton" && node.Get<CommonPushButton>()!.IsInteractable));
        game.WaitForResult();
        game.Picture("replay");
        game.Back();
    }

    [Stop]
    public static void LampRoundLoss(GameSession game)
    {
        game.PlaysShows = true;
        game.GoToMap();
        // Saved is used here to change the stored player as well as to read it: SendRival adds the
        // attack and returns the site's id. The client isn't told and has to learn of it from the
        // push message.
        var siteId = game.Saved(SendRival);
        game.Click("closeButton");
        game.WaitFor(() => Scenes.Find<NotificationSlip>() is not null, "the push message", seconds: 90);
        Headless.Run(.5f);
        game.Picture("push");
        ComponentLocator.Get<ProduceDirector>().IsStopApiRequest = true;

        game.Click("@menu.contests");
        game.Click("@menu.round");
        game.Expect(game.TopViewName == "TownMultiPvpSituation", "the report of who is coming");
        game.Back();
        ClickLamp(game, siteId);
        game.Click("siteButton");
        // Looks for the entry by its destination and not by IsMySelf, since it's the rivals who
        // are walking.
        game.PassQuietly(Map.SiteEntries.First(entry => entry.to_master_site_id == siteId).ArrivalScheduleAt - ServerDateTime.Now);
        game.Strip("show", .15f, rows: 2);
        game.WaitFor(() => game.Shows("@round.stage.lost"), "the end of the show");
        Headless.Run(2);
        game.Picture();
        game.Click("skipButton");
        Headless.Run(1.2f);
        game.Picture("map");
        game.Expect(game.TopViewName == MapViewName && !Map.IsOwnerSite(siteId), "the lamp is lost");

        ClickLamp(game, siteId);
        game.Click("siteButton");
        game.Click("historyButton");
        game.Click("detailButton");
        game.WaitForResult();
        game.Picture("replay");
        // The same battle seen from both sides: the player is the host and has lost, while the
        // list at the left belongs to the visitors and is marked as won.
        game.Expect(!game.Layer<BattleLayer>().Context.IsWin, "the hosts see that they have lost");
        game.Click("@battle.details");
        game.Picture("details");
        game.Expect(game.Layer<CommonLiveResultDetailLayer>().leftList.Node.HasState("won"), "the visitors at the left have won");

        // Five rivals set out for a lamp that a single performer guards.
        static int SendRival(Player player)
        {
            // Times are counted from the sign-in, so the rivals arrive four minutes after it, no
            // matter when this runs.
            var (map, now) = (player.Round.Map!, player.SignedInAt);
            // Replaces the player's notification settings by one that is switched on for site
            // entries, without which the message awaited by the stop might be held back.
            player.Notifications = new(true, [new() { type = (int)PushNotificationType.multi_pvp_site_entry, is_receive = true }]);
            // The list patterns ask for exactly one guarding team and no visitors, so that no
            // other battle can decide the lamp. First throws if the map has no such lamp.
            var lamp = map.Lamps.First(lamp => lamp is { Seat: LampMap.OwnSeat, Level: > 0, Guards: [_], Visitors: [] });
            // Keeps only the first member of the guarding team. One against five makes the loss as
            // good as certain.
            lamp.Guards[0] = lamp.Guards[0] with { MemberIds = lamp.Guards[0].MemberIds[..1] };
            lamp.Visitors.Add(new()
            {
                Id = ++map.LastId,
                Seat = 1,
                MemberIds = [.. map.Troupes[1].Members.Keys.Take(5)],
                FromSiteId = map.Beside(lamp).First().SiteId,
                LeftAt = now,
                ArrivesAt = now.AddMinutes(4),
            });
            return lamp.SiteId;
        }
    }

    [Stop]
    public static void LampRoundEntry(GameSession game)
    {
        game.GoToContest("entryButton");
        game.Picture();
        game.Click("@round.entry.second");
        game.Click("MainAnswer");
        game.Expect(!game.Saved(player => player.Round.WantsFirstHalf), "the second half is chosen");

        // Remembered so that the group after the week's change can be told from this one.
        var group = Round.BattleGroupId;
        game.Services.Game.EditPlayer(ledger => ledger.Player.Name = PvpStops.LongName);
        // Choosing the second half has its effect a week later: the player is then waiting,
        // unmatched, while the first half is played.
        game.Pass(TimeSpan.FromDays(7));
        game.Restart();
        game.Click("@menu.contests");
        game.Picture("waiting");
        game.Expect(Round is { IsMatched: false, IsStandbyMatchingFriday: true }, "nothing is played in the first half");

        // Three days less 10.05 hours are 61.95 hours, which brings the clock to the Friday
        // morning, after the new group is made and before the streets open.
        game.Pass(TimeSpan.FromDays(3) - TimeSpan.FromHours(10.05));
        game.Restart();
        game.Click("@menu.contests");
        game.Click("@menu.round");
        game.Expect(game.TopViewName == "TownMultiPvpClassAnnouncement" && Round.BattleGroupId != group, "a new group on Friday");
        game.Back();
        game.Picture("morning");
        // Before the battle phase starts, a lamp that counts as attackable can still not be
        // attacked: the click only brings a toast, and the map stays on top.
        ClickLamp(game, Sites.First(site => Map.CanAttackSite(site.Id)).Id);
        game.Click("attackButton");
        game.Expect(game.TopViewName == MapViewName && game.Views.IsShowingToast(), "no team is chosen before the streets open");
        // Stops one second short of the start, so that the phase begins in running time and its
        // announcement is seen and not jumped over.
        game.Pass(Round.StartBattlePhaseAt - ServerDateTime.Now - TimeSpan.FromSeconds(1));
        game.WaitFor(() => game.Shows("@round.day.start"), "the day's start");
        Headless.Run(1);
        game.Picture("start");
        game.Settle();

        // Chosen again after the start, and kept in a variable this time, since the same lamp is
        // checked for its new owner at the end.
        var siteId = Sites.First(site => Map.CanAttackSite(site.Id)).Id;
        ClickLamp(game, siteId);
        game.Picture("first-lamp");
        game.Click("attackButton");
        ChooseTeam(game, 5);
        game.Click("decideButton");
        game.PassQuietly(TimeSpan.FromMinutes(4));
        Headless.Run(1.2f);
        game.Picture("uncovered");
        game.Expect(Map.IsOwnerSite(siteId), "the Strays of the first lamp are beaten");
    }

    [Stop]
    public static void LampRoundCast(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        // Takes the player out of any group and clears last week's errand points in the stored
        // game. The restart is needed for the client to load this.
        game.Services.Game.EditPlayer(ledger => (ledger.Player.Round.GroupId, ledger.Player.Round.ErrandPointsLastWeek) = (0, 0));
        game.Restart();
        game.Click("@menu.contests");
        game.Click("@menu.contest.edit");
        game.Picture();
        game.Click("editButton");
        game.Click("clearButton");
        var layer = game.Layer<TownMultiPvpUnitSelectLayer>();
        // One performer is chosen by hand after the clearing, and the automatic choice then has to
        // fill the rest, up to 15.
        game.ClickCell(layer.allUnitList.scroll, 3);
        game.Picture("editing");
        game.Click("autoSelectButton");
        game.Click("decideButton");
        game.Expect(game.Saved(player => player.Round.DeckIds.Length) == 15, "the cast is full");

        game.Click("linkSkillButton");
        game.Click("Singer");
        // Takes a partner from the first nine cells that isn't grey, as a grey one can't be
        // chosen.
        game.Click(game.Layer<TownMemberChangeLinkUnitLayer>().linkUnitScroll.scroll.GetCellList()
            .OfType<LinkUnitCell>().First(cell => cell.Index < 9 && !cell.Node.HasState(States.Grey)).nameText);
        game.Click("decisionButton");
        game.Confirm();
        game.Back();
        game.Expect(game.Saved(player => player.Round.LinkedIds.Length) == 1, "the chorus is stored");
        game.Picture("chorus");
    }

    /// <summary>Past all that the map has to tell at first.</summary>
    public static void GoToMap(this GameSession game)
    {
        // The report lies over the map and the contest's first page over the report, so two steps
        // back are needed. The wait and Settle between them keep the second Back from being
        // pressed before the report is ready.
        game.GoToContest("@menu.round");
        game.Back();
        game.WaitFor(() => game.TopViewName == "TownMultiPvpSituation", "the report");
        game.Settle();
        game.Back();
    }

    static void ClickLamp(GameSession game, int siteId)
    {
        // Moves the view without animation, so the landmark is already in its final place when the
        // click is aimed at it. The map's layer has to be loaded.
        game.Layer<TownMultiPvpMapLayer>().mapView.FocusLandmark(siteId, isAnimation: false);
        game.Click(game.Find($"Landmark_{siteId}").Get<MultiPvpMapLandmark>()!.button);
    }

    static void ChooseTeam(GameSession game, int size)
    {
        // Clicks the cells 0 to size - 1, so the first performers in the list have to be free: a
        // click on one who is out leads to the list of sites instead.
        for (var index = 0; index < size; index++)
            game.ClickCell(game.Layer<TownMultiPvpTeamSelectLayer>().scroll, index);
    }
}

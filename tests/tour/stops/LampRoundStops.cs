using Korvane.Services;
using Korvane.Town.MultiPvp;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Tour;

public static class LampRoundStops
{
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
        var siteId = Sites.Where(site => Map.CanAttackSite(site.Id) && Map.GetEntryCount(site.Id) == 0)
            .MinBy(site => Map.GetDefenseCount(site.Id) * 10 + LevelOf(site.Id))!.Id;
        var oil = Map.GetUseableUnitCount();
        ClickLamp(game, siteId);
        game.Click("attackButton");
        game.Click("siteDetailButton");
        game.Click("attackButton");
        game.ClickCell(game.Layer<TownMultiPvpTeamSelectLayer>().scroll, Map.PlayerSubUnits.Length - 1);
        game.Expect(game.TopViewName == "TownMultiPvpSiteList", "somebody who is out shows where");
        game.Back();
        game.Click("decideButton");
        game.Expect(game.TopViewName == "TownMultiPvpTeamSelect", "an empty team stays");
        ChooseTeam(game, 5);
        game.Picture("team");
        game.Click("decideButton");
        game.Expect(Map.GetEntryCountMySelf(siteId) == 1 && Map.GetUseableUnitCount() == oil - 5, "the team is on its way");
        game.PassQuietly(TimeSpan.FromSeconds(50));
        game.Picture("walking");

        ClickLamp(game, siteId);
        game.Click("siteButton");
        game.Picture("coming");
        game.PassQuietly(Map.SiteEntries.First(entry => entry.IsMySelf).ArrivalScheduleAt - ServerDateTime.Now);
        Headless.Run(2.2f);
        game.Picture("show");
        game.PassQuietly(TimeSpan.FromSeconds(9));
        game.Picture("won");
        game.WaitFor(() => game.TopViewName == MapViewName, "the way back to the map");
        Headless.Run(1.2f);
        game.Picture("lit");
        game.Expect(Map.IsOwnerSite(siteId) && Map.GetDefenseCount(siteId) == 1, "the winners guard the lamp");

        game.PassQuietly(TimeSpan.FromSeconds(15));
        ClickLamp(game, siteId);
        game.Click("siteButton");
        game.Click("releaseButton");
        game.Click("@dialog_button_ok");
        game.Expect(Map.GetDefenseCount(siteId) == 0, "the team is back");
        game.Click("defenseButton");
        ChooseTeam(game, 5);
        game.Click("decideButton");
        game.Expect(Map.GetDefenseCount(siteId) == 1, "another team stands guard");
        game.Picture("guarded");
    }

    [Stop]
    public static void LampRoundStrays(GameSession game)
    {
        game.GoToMap();
        var siteId = Sites.First(site => Map.CanAttackSite(site.Id) && Map.GetNpcSettingId(site.Id) != 0).Id;
        ClickLamp(game, siteId);
        game.Click("siteButton");
        game.Click("attackButton");
        ChooseTeam(game, 5);
        game.Click("decideButton");
        ClickLamp(game, siteId);
        game.Click("siteButton");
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
    }

    [Stop]
    public static void LampRoundEvening(GameSession game)
    {
        game.GoToMap();
        var points = Map.BattleGroupPlayers.Sum(player => player.week_ranking_point);
        game.Services.Faults.Add("/api/multi_pvp/map_difference=500:1");
        game.PassQuietly(TimeSpan.FromHours(2));
        game.Click("@dialog_button_retry");
        game.PassQuietly(TimeSpan.FromHours(3) + TimeSpan.FromMinutes(2));
        Headless.Run(4);
        game.Picture();
        game.Expect(Map.BattleGroupPlayers.Sum(player => player.week_ranking_point) > points, "the lamps were counted");

        game.Click("logButton");
        game.Back();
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
    public static void LampRoundEntry(GameSession game)
    {
        game.GoToContest("entryButton");
        game.Picture();
        game.Click("@round.entry.second");
        game.Click("MainAnswer");
        game.Expect(!game.Saved(player => player.Round.WantsFirstHalf), "the second half is chosen");
    }

    [Stop]
    public static void LampRoundCast(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Services.Game.EditPlayer(ledger => (ledger.Player.Round.GroupId, ledger.Player.Round.ErrandPointsLastWeek) = (0, 0));
        game.Restart();
        game.Click("@menu.contests");
        game.Click("@menu.contest.edit");
        game.Picture();
        game.Click("editButton");
        game.Click("clearButton");
        var layer = game.Layer<TownMultiPvpUnitSelectLayer>();
        game.ClickCell(layer.allUnitList.scroll, 3);
        game.Picture("editing");
        game.Click("autoSelectButton");
        game.Click("decideButton");
        game.Expect(game.Saved(player => player.Round.DeckIds.Length) == 15, "the cast is full");
        game.Click("linkSkillButton");
        game.Back();
    }

    /// <summary>Past all that the map has to tell at first.</summary>
    public static void GoToMap(this GameSession game)
    {
        game.GoToContest("@menu.round");
        game.Back();
        game.WaitFor(() => game.TopViewName == "TownMultiPvpSituation", "the report");
        game.Settle();
        game.Back();
    }

    static void ClickLamp(GameSession game, int siteId)
    {
        game.Layer<TownMultiPvpMapLayer>().mapView.FocusLandmark(siteId, isAnimation: false);
        game.Click(game.Find($"Landmark_{siteId}").Get<MultiPvpMapLandmark>()!.button);
    }

    static void ChooseTeam(GameSession game, int size)
    {
        for (var index = 0; index < size; index++)
            game.ClickCell(game.Layer<TownMultiPvpTeamSelectLayer>().scroll, index);
    }
}

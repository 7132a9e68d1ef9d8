/*
 * Plays a week of the Lamp Round: teams set out on the map, time passes, and points and prizes are
 * counted. OpenMap comes before anything that reads Map or Sites, and Poll then lets the game
 * catch up with the clock. What the client sees is read through the static members of LampRound,
 * while EditPlayer reaches the saved player behind it. Most waits are reckoned from the phases of
 * the round, so that they don't hang on the hour at which a test begins.
 */
using System.Text.Json;
using Korvane.Services;
using Korvane.Town.MultiPvp;
using static Korvane.Services.GameTables;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Tests;

public sealed class LampRoundTests : PlayerTest
{
    /// <summary>
    /// Leaves out properties without a setter, which couldn't be put back by Deserialize either.
    /// </summary>
    static readonly JsonSerializerOptions Saved = new() { IgnoreReadOnlyProperties = true };

    /// <summary>
    /// Worked out at each use, so a team that has set out is missing the next time.
    /// </summary>
    static long[] Free => [.. Map.PlayerSubUnits.Where(unit => !unit.IsUsed).Select(unit => unit.player_sub_unit.player_sub_unit_id)];

    [Fact]
    public void ADayAwayGivesTheSameMapAsADayOfWatching()
    {
        OpenMap();
        var (morning, shift) = (SavedMap(), Services.Clock.Shift);
        for (var look = 1; look <= 24; look++)
        {
            // Counted from the shift at the start, so the last look is exactly 24 hours later.
            Services.Clock.Shift = shift + TimeSpan.FromHours(look);
            RefreshSession();
            Poll();
        }
        var watched = SavedMap();

        // The morning's map returns while the clock stays a day ahead, so a single poll has to
        // make up for 24 hourly ones.
        Services.Game.EditPlayer(ledger => ledger.Player.Round.Map = JsonSerializer.Deserialize<LampMap>(morning));
        Poll();
        // Guards the comparison below, which a map that never changes would pass as well.
        Assert.NotEqual(morning, watched);
        Assert.Equal(watched, SavedMap());
    }

    [Fact]
    public void OnlyAFreeTeamOfTheRightSizeGoesToANeighbour()
    {
        OpenMap();
        var near = Sites.First(site => Map.CanAttackSite(site.Id)).Id;
        // Neither a start, nor in reach, nor the player's own, so the missing link is what remains
        // to refuse it.
        var far = Sites.First(site => !site.StartPosition && !Map.CanAttackSite(site.Id) && !Map.IsOwnerSite(site.Id)).Id;
        var (team, oil) = (Free[..5], Map.GetUseableUnitCount());
        Assert.Contains("NotLinked", Refused(Send(far, team)));
        // No team, all teams, one team twice and an unknown team. The last two lists have five
        // ids, so their number can't be the reason for the refusal.
        Assert.All<long[]>([[], [.. Map.PlayerSubUnits.Select(unit => unit.player_sub_unit.player_sub_unit_id)], [team[0], .. team[..4]],
            [.. team[..4], -1]], ids => Refused(Send(near, ids)));
        Assert.Contains("NotOwned", Refused(new MultiPvpSiteDefenseDeckSetRequest
        {
            multi_pvp_battle_group_id = Round.BattleGroupId, multi_pvp_site_id = near, player_sub_unit_ids = team,
        }));
        Assert.Contains("UnavailableUpdateDeck", Refused(new DeckMultiPvpDeckEditRequest()));

        Ask(Send(near, team));
        // Five teams cost five uses. The count was taken before the refusals, so this also shows
        // that those cost nothing.
        Assert.Equal(oil - 5, Map.GetUseableUnitCount());
        Refused(Send(near, team));
    }

    [Fact]
    public void ALateTeamRestsThroughTheNightAndTheWeekEndsInAPrize()
    {
        OpenMap();
        // One minute before the lamps close, too late to arrive on the same day.
        Wait(Round.EndBattlePhaseAt - ServerDateTime.Now - TimeSpan.FromMinutes(1));
        Poll();
        Ask(Send(Sites.First(site => Map.CanAttackSite(site.Id)).Id, Free[..5]));
        var arrival = Map.SiteEntries.Single(entry => entry.IsMySelf).ArrivalScheduleAt;
        Assert.InRange(arrival - Round.StartBattlePhaseAt.AddDays(1), TimeSpan.Zero, TimeSpan.FromMinutes(2.1));
        // The night doesn't count: one minute is left this evening, and up to about two follow in
        // the morning, which makes some 180 seconds at most.
        Assert.InRange(MultiPvpUtility.GetRemainingTimeSpanUntilArrival(arrival).TotalSeconds, 85, 181);

        var group = Round.BattleGroupId;
        Wait(TimeSpan.FromDays(6));
        SignIn();
        Assert.True(Round is { IsMatched: true, Overview.is_played_last_week: true } && Round.BattleGroupId != group);
        Services.Game.EditPlayer(ledger =>
            Assert.Contains(ledger.Player.Parcels, parcel => parcel.Message.English.Contains("this week", StringComparison.Ordinal)));
    }

    [Fact]
    public void ThePrizeOfAWeekStillWaitsAfterAMonth()
    {
        OpenMap();
        Wait(TimeSpan.FromDays(30));
        SignIn();
        Services.Game.EditPlayer(ledger => Assert.Contains(ledger.Player.Parcels, parcel =>
            parcel.IsWaiting(ledger.Now) && parcel.Message.English.Contains("this week", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    public void TheCountThatReachesAPrizeOfTheSeasonBringsIt(int daysAway)
    {
        OpenMap();
        // One point short of the first total that has a prize, so the next count has to carry the
        // player over it.
        Services.Game.EditPlayer(ledger => ledger.Player.Round.Points = Tables.MultiPvpTotalPoint[0].TotalPoint - 1);
        Wait(Round.EndBattlePhaseAt - ServerDateTime.Now + TimeSpan.FromMinutes(5) + TimeSpan.FromDays(daysAway));
        SignIn();
        Services.Game.EditPlayer(ledger => Assert.Contains(
            ledger.Player.Parcels, parcel => parcel.Message.English.Contains("this season's Lamp Round", StringComparison.Ordinal)));
    }

    [Fact]
    public void ATeamThatSetsOutLeavesTheLastResultInSight()
    {
        OpenMap();
        var played = Map.LogList.Where(log => log.ProgressStatus == MultiPvpProgressStatus.site_conquered).Select(log => log.site_id);
        // With no team on its way there, the entry found below must be the one sent here.
        var siteId = played.First(id => Map.CanAttackSite(id) && Map.GetEntryCount(id) == 0);
        Ask(Send(siteId, Free[..5]));
        var detail = Ask(new MultiPvpSiteDetailRequest { multi_pvp_battle_group_id = Round.BattleGroupId, site_id = siteId }).site_detail;
        Assert.Single(detail.site_entries);
        Assert.NotEqual(MultiPvpProgressStatus.site_entry, detail.last_site_history.ProgressStatus);
    }

    /// <summary>A season of errands ends on a Wednesday, in the middle of a week at the lamps.</summary>
    [Fact]
    public void PointsThatWereEnoughForTheNextRoundStayEnoughWhenTheErrandsBeginAnew()
    {
        Wait(TimeSpan.FromDays(6));
        SignIn(Preset.Mid);
        // Makes errands 1 and 2 ready to be received, which is where the points come from.
        Services.Game.EditPlayer(ledger => ledger.Player.Season.Deeds[Goal.EventWins] = 10);
        Ask(new MissionReceiveRequest { mission_category = (int)MissionCategory.limited, mission_ids = [1, 2] });
        var points = Round.CurrentLimitedMissionPoint;
        Assert.True(Round.CanEntryByLimitedMission);

        // Two days on, the errands have begun anew but the week at the lamps is the same. Five
        // more days bring the next week, where the points count as those of the round before.
        Wait(TimeSpan.FromDays(2));
        SignIn();
        Assert.Equal(points, Round.CurrentLimitedMissionPoint);
        Wait(TimeSpan.FromDays(5));
        SignIn();
        Assert.Equal((0, points), (Round.CurrentLimitedMissionPoint, Round.Overview.prev_limited_mission_point));
    }

    static MultiPvpSiteEntryRequest Send(int siteId, long[] ids) =>
        new() { multi_pvp_battle_group_id = Round.BattleGroupId, site_id = siteId, player_sub_unit_ids = ids };

    void OpenMap()
    {
        SignIn(Preset.Mid);
        Ask(new MultiPvpTopRequest { multi_pvp_battle_group_id = Round.BattleGroupId });
    }

    void Poll() => Ask(new MultiPvpMapDifferenceRequest { multi_pvp_battle_group_id = Round.BattleGroupId });

    /// <summary>
    /// Reads the map of the saved player and not the client's copy.
    /// </summary>
    string SavedMap()
    {
        var saved = "";
        Services.Game.EditPlayer(ledger => saved = JsonSerializer.Serialize(ledger.Player.Round.Map, Saved));
        return saved;
    }
}

/*
 * Keeps the client's picture of one battle group's map and the time of the next request to the
 * server. A full top response replaces everything and clears what was gathered since the last one;
 * a difference replaces or patches just the parts flagged as updated. Both ways end in
 * SetSiteEntries and then SetNextRequestAt, in that order, because judging whether a time is
 * overdue needs the current entries. The arrays are those of the responses, not copies, so the
 * small changes to units and defence counts write into the same objects.
 */
namespace Pellox.Network.Models;

/// <summary>One battle group's map: who owns what, who is on the way where, and when to ask again.</summary>
public sealed partial class MultiPvpMapInformation
{
    /// <summary>
    /// Read once when the object is made, so a later change of the setting is not seen here.
    /// </summary>
    readonly int maxUnitUsableCount = MultiPvpSettingType.max_unit_useable_count.ToValue();

    public MultiPvpLeagueData? BattleGroupLeague { get; private set; }
    public int BattleGroupServerLevel { get; private set; }
    public MultiPvpMultiPvpBattleGroupPlayer[] BattleGroupPlayers { get; private set; } = [];
    public MultiPvpPlayerMultiPvpSubUnitForTop[] PlayerSubUnits { get; private set; } = [];
    public MultiPvpReferableSite[] ReferableSiteList { get; private set; } = [];
    public MultiPvpSiteEntry[] SiteEntries { get; private set; } = [];
    public MultiPvpSiteForMap[] SiteStackInfoList { get; private set; } = [];

    /// <summary>May be unset, or past while no team travels: whoever polls needs a least interval.</summary>
    public DateTimeOffset NextRequestAt { get; private set; }

    /// <summary>
    /// Looked up anew on each read: the league gives the correction group, and the group with the
    /// server level gives the row. A missing league or group goes into the next lookup as 0.
    /// </summary>
    public MultiPvpNpcLevelCorrectionData? NpcLevelCorrection
    {
        get
        {
            var tables = MasterDataManager.Current;
            var group = tables.MultiPvpNpcLevelCorrectionGroupSetting.RequiredWith(row =>
                row.MultiPvpLeague, BattleGroupLeague?.League ?? 0);
            return tables.MultiPvpNpcLevelCorrection.RequiredWith(
                row => (row.LevelCorrectionGroupId, row.Level), (group?.LevelCorrectionGroupId ?? 0, BattleGroupServerLevel));
        }
    }

    public void Update(MultiPvpTopInfo top)
    {
        unknownReleasedSiteIds.Clear();
        notifications.Clear();
        BattleGroupLeague =
            MasterDataManager.Current.MultiPvpLeague.RequiredWith(row => row.League, (MultiPvpLeagueType)top.battle_group_league);
        (BattleGroupPlayers, BattleGroupServerLevel) = (top.battle_group_players, top.battle_group_server_level);
        (PlayerSubUnits, ReferableSiteList, SiteStackInfoList) = (top.player_multi_pvp_sub_units, top.referable_site_list, top.site_info);
        // The entries must be in place before the next request time is set, since IsOverdue asks
        // whether there are any.
        SetSiteEntries(top.site_entries);
        SetNextRequestAt(top.NextRequestAt);
        // A log_id of 0 means there is no separate last log; otherwise it goes behind the listed
        // ones. None of them is notified, as they come with a full load.
        UpdateLog(top.last_top_log.log_id == 0 ? top.top_log_list : [.. top.top_log_list, top.last_top_log], isNotify: false, default);
        SituationLogList = [.. top.top_log_list.Where(log => log.IsSituationLog)];
    }

    public void Update(MultiPvpMapDifference difference)
    {
        if (difference.player_multi_pvp_sub_unit_info is { is_updated: true } units)
            UpdateUnits(units.player_multi_pvp_sub_units);
        if (difference.player_site_info is { is_updated: true } owners)
            Array.ForEach(owners.player_site_list, SetOwnedSites);
        if (difference.player_week_ranking_point_info is { is_updated: true } points)
            Array.ForEach(points.player_week_ranking_point_list, SetPoints);
        if (difference.referable_site_info is { is_updated: true } sight)
        {
            // Taken before the list is replaced, so that the new sites are compared with those
            // known until now. Ids add up over several differences until a full update clears
            // them.
            unknownReleasedSiteIds.UnionWith(sight.referable_site_list
                .Select(site => site.site_id).Where(id => GetReferableSite(id) is null));
            ReferableSiteList = sight.referable_site_list;
        }
        if (difference.site_defense_info is { is_updated: true } defenses)
            SiteStackInfoList = defenses.site_defense_list;
        if (difference.site_entry_info is { is_updated: true } travels)
        {
            SetSiteEntries(travels.site_entries);
            SetNextRequestAt(travels.NextRequestAt);
        }
        else if (IsOverdue(NextRequestAt))
            SetNextRequestAt(NextRequestAt);
    }

    public void UpdateUnits(MultiPvpPlayerMultiPvpSubUnitForTop[] units) => PlayerSubUnits = units;

    /// <summary>
    /// The count is a change to add, not a new total. A site without stack information is passed
    /// over.
    /// </summary>
    public void AddDefenseCount(int siteId, int count) => GetSiteStackInfo(siteId)?.defense_count += count;

    public void ReleaseDefenseStackUnits(long[] playerSubUnitIds) => Array.ForEach(playerSubUnitIds, id => GetUnit(id)?.ReleaseSiteStack());

    /// <summary>
    /// Gives each unit one use back, up to the maximum: with a maximum of 3, a unit at 2 goes to 3
    /// and one at 3 stays.
    /// </summary>
    public void RecoverUnitUsableCount()
    {
        foreach (var unit in PlayerSubUnits)
            unit.useable_count = Math.Min(unit.useable_count + 1, maxUnitUsableCount);
    }

    /// <summary>
    /// A player is found by id and world together; points for someone not in the group are dropped.
    /// </summary>
    void SetPoints(MultiPvpMapDifferencePlayerWeekRankingPointInfoPlayerPoint points)
    {
        var player = GetPlayer(points.player_id, points.world_id);
        player?.week_multi_pvp_battle_group_rank = points.week_multi_pvp_battle_group_rank;
        player?.week_ranking_point = points.week_ranking_point;
    }

    void SetSiteEntries(MultiPvpSiteEntry[] entries)
    {
        SiteEntries = entries;
        // Of the player's own teams still under way, the earliest arrival per target site is
        // stored. Two teams due at 12:05 and 12:10 at one site leave just 12:05.
        var arrivals = entries
            .Where(entry => entry.IsMySelf && !entry.IsArrived)
            .GroupBy(entry => entry.to_master_site_id, entry => entry.ArrivalScheduleAt)
            .Select(site => new MultiPvpArrivalTeamModel { siteId = site.Key, arrivalAt = site.Min().DateTime.ToISOString() });
        StoredLists.WriteArray(PlayerPrefsKeys.MultiPvpArrivalAttackTeams, arrivals);
    }

    /// <summary>
    /// An unset time is not overdue, and without entries a past time is left as it is.
    /// </summary>
    bool IsOverdue(DateTimeOffset time) => !time.IsDefault() && time < ServerDateTime.Now && SiteEntries.Length > 0;

    void SetNextRequestAt(DateTimeOffset time)
    {
        // An overdue time is pushed ahead from now, which keeps a poller from asking without
        // pause. With a setting of 30 seconds, a time of 12:00:00 looked at by 12:00:05 becomes
        // 12:00:35.
        NextRequestAt = IsOverdue(time) ? ServerDateTime.Now.AddSeconds(MultiPvpSettingType.arrival_to_battle_seconds.ToValue()) : time;
        Broker.Default.Publish(new UpdateMultiPvpMapNextRequestAtMessage());
    }
}

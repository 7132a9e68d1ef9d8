/*
 * Answers questions about the map from the players, sites, units and team entries held by the rest
 * of the class. Ownership is not stored per site: it is found by searching the players' site
 * lists, and the attack check and the entry queries for own sites build on that. Nothing here
 * changes state, and lookups that find nothing give null, 0, false or an empty sequence rather
 * than throwing.
 */
namespace Pellox.Network.Models;

public sealed partial class MultiPvpMapInformation
{
    /// <summary>
    /// Both values must match, so the player id alone is not enough to find somebody.
    /// </summary>
    public MultiPvpMultiPvpBattleGroupPlayer? GetPlayer(string playerId, int worldId) =>
        BattleGroupPlayers.FirstOrDefault(player => player.player_id == playerId && player.world_id == worldId);

    public MultiPvpMultiPvpBattleGroupPlayer? GetPlayerMySelf() => BattleGroupPlayers.FirstOrDefault(player => player.IsMySelf);

    /// <summary>
    /// Null when no player in the group holds the site.
    /// </summary>
    public MultiPvpMultiPvpBattleGroupPlayer? GetOwnerPlayer(int siteId) =>
        BattleGroupPlayers.FirstOrDefault(player => player.multi_pvp_site_ids.Contains(siteId));

    public bool IsOwnerSite(int siteId) => GetOwnerPlayer(siteId)?.IsMySelf == true;

    /// <summary>It borders on a site of the player's, and is neither theirs nor anybody's start.</summary>
    public bool CanAttackSite(int siteId) =>
        !IsOwnerSite(siteId)
        && MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(siteId) is { StartPosition: false } site
        && site.SiteLinks.Any(link => IsOwnerSite(link.Site1Id) || IsOwnerSite(link.Site2Id));

    public MultiPvpReferableSite? GetReferableSite(int siteId) => ReferableSiteList.FirstWith(site => site.site_id, siteId);

    public MultiPvpSiteForMap? GetSiteStackInfo(int siteId) => SiteStackInfoList.FirstWith(site => site.site_id, siteId);

    /// <summary>
    /// 0 also stands for a site without stack information, so it does not prove that the site is
    /// undefended.
    /// </summary>
    public int GetDefenseCount(int siteId) => GetSiteStackInfo(siteId)?.defense_count ?? 0;

    public int GetNpcSettingId(int siteId) => GetSiteStackInfo(siteId)?.npc_setting_id ?? 0;

    public MultiPvpPlayerMultiPvpSubUnitForTop? GetUnit(long playerSubUnitId) =>
        PlayerSubUnits.FirstWith(unit => unit.player_sub_unit.player_sub_unit_id, playerSubUnitId);

    /// <summary>
    /// Adds up remaining uses, not units: two units with 2 and 1 uses left give 3.
    /// </summary>
    public int GetUseableUnitCount() => PlayerSubUnits.Sum(unit => unit.useable_count);

    /// <summary>
    /// The total if no use had been spent: with a maximum of 2 uses, 5 units give 10.
    /// </summary>
    public int GetMaxUseableUnitCount() => maxUnitUsableCount * PlayerSubUnits.Length;

    /// <summary>
    /// Counts teams under way and teams that have arrived, whoever sent them.
    /// </summary>
    public int GetEntryCount(int siteId) => EntriesTo(siteId).Count();

    public int GetEntryCountMySelf(int siteId) => EntriesTo(siteId).Count(entry => entry.IsMySelf);

    public bool HasArrivedEntryTeam(int siteId) => EntriesTo(siteId).Any(entry => entry.IsArrived);

    /// <summary>
    /// Direction matters: teams going the other way along the same link need the two ids swapped.
    /// </summary>
    public IEnumerable<MultiPvpSiteEntry> GetSiteEntries(int fromSiteId, int toSiteId) =>
        EntriesTo(toSiteId).Where(entry => entry.from_master_site_id == fromSiteId);

    public IEnumerable<MultiPvpSiteEntry> GetNotArrivalSiteEntries(int fromSiteId, int toSiteId) =>
        GetSiteEntries(fromSiteId, toSiteId).Where(entry => !entry.IsArrived);

    /// <summary>
    /// Teams heading for the player's sites, including any the player sent. Ownership is checked
    /// while the result is being enumerated, so use it at once or copy it if sites may change hands
    /// meanwhile.
    /// </summary>
    public IEnumerable<MultiPvpSiteEntry> GetOwnerSiteEntries() => SiteEntries.Where(entry => IsOwnerSite(entry.to_master_site_id));

    IEnumerable<MultiPvpSiteEntry> EntriesTo(int siteId) => SiteEntries.Where(entry => entry.to_master_site_id == siteId);
}

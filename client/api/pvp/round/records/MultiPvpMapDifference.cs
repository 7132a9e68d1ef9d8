/*
 * Groups six sections of map changes, which carry their own is_updated flag, so a reader can take
 * over one section and leave the others alone. The sections start as empty objects with that flag
 * false.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpMapDifference
{
    public MultiPvpMapDifferencePlayerMultiPvpSubUnitInfo player_multi_pvp_sub_unit_info = new();
    public MultiPvpMapDifferencePlayerSiteInfo player_site_info = new();
    public MultiPvpMapDifferencePlayerWeekRankingPointInfo player_week_ranking_point_info = new();
    public MultiPvpMapDifferenceReferableSiteInfo referable_site_info = new();
    public MultiPvpMapDifferenceSiteDefenseInfo site_defense_info = new();
    public MultiPvpMapDifferenceSiteEntryInfo site_entry_info = new();
}

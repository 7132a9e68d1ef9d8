/*
 * Places the chosen sub units in a site's defence within a battle group. The reply returns sub
 * unit records, whose site_id tells whether they are in use, beside the site's detail, and both
 * reach MultiPvpEntity together.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteDefenseDeckSetRequest
    : ApiRequest<MultiPvpSiteDefenseDeckSetRequest, MultiPvpSiteDefenseDeckSetResponse>
{
    public long multi_pvp_battle_group_id;
    public int multi_pvp_site_id;
    public long[] player_sub_unit_ids = [];

    public override string GetPath => "/api/multi_pvp/site_defense_deck/set";
}

public sealed partial class MultiPvpSiteDefenseDeckSetResponse
    : ApiResponse<MultiPvpSiteDefenseDeckSetRequest, MultiPvpSiteDefenseDeckSetResponse>
{
    public MultiPvpPlayerMultiPvpSubUnitForTop[] player_multi_pvp_sub_units = [];
    public MultiPvpSiteDetail site_detail = new();
}

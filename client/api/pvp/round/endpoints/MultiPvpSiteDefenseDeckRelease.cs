/*
 * Takes one deck out of a site's defence, named by battle group, site and play deck ids. The reply
 * lists the released sub units beside the site's detail, so MultiPvpEntity can update both from
 * one response.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteDefenseDeckReleaseRequest
    : ApiRequest<MultiPvpSiteDefenseDeckReleaseRequest, MultiPvpSiteDefenseDeckReleaseResponse>
{
    public long multi_pvp_battle_group_id;
    public long multi_pvp_play_deck_id;
    public int multi_pvp_site_id;

    public override string GetPath => "/api/multi_pvp/site_defense_deck/release";
}

public sealed partial class MultiPvpSiteDefenseDeckReleaseResponse
    : ApiResponse<MultiPvpSiteDefenseDeckReleaseRequest, MultiPvpSiteDefenseDeckReleaseResponse>
{
    public long[] released_player_sub_unit_ids = [];
    public MultiPvpSiteDetail site_detail = new();
}

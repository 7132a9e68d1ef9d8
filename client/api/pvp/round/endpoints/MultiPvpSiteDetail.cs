/*
 * Fetches the detail of one site, named by battle group and site id; the record it returns derives
 * its display state through Mode.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpSiteDetailRequest : ApiRequest<MultiPvpSiteDetailRequest, MultiPvpSiteDetailResponse>
{
    public long multi_pvp_battle_group_id;
    public int site_id;

    public override string GetPath => "/api/multi_pvp/site_detail";
}

public sealed partial class MultiPvpSiteDetailResponse : ApiResponse<MultiPvpSiteDetailRequest, MultiPvpSiteDetailResponse>
{
    public MultiPvpSiteDetail site_detail = new();
}

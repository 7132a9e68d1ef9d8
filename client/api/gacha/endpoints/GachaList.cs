/*
 * Fetches the gacha menu groups, whose id is what the detail requests take as menu_group_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaListRequest : ApiRequest<GachaListRequest, GachaListResponse>
{
    public override string GetPath => "/api/gacha/list";
}

public sealed partial class GachaListResponse : ApiResponse<GachaListRequest, GachaListResponse>
{
    public GachaMenuMenuGroup[] menu_groups = [];
}

/*
 * Fetches a shared-box gacha's rates as HTML; menu_item_id alone selects them, with no lineup or
 * step.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSharedBoxGachaRateRequest : ApiRequest<GachaSharedBoxGachaRateRequest, GachaSharedBoxGachaRateResponse>
{
    public int menu_item_id;

    public override string GetPath => "/api/gacha/shared_box_gacha/rate";
}

public sealed partial class GachaSharedBoxGachaRateResponse : ApiResponse<GachaSharedBoxGachaRateRequest, GachaSharedBoxGachaRateResponse>
{
    public string html = "";
}

/*
 * Fetches the rates of one stepup lineup as HTML; the request names no step, just the lineup and
 * menu item.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaStepupGachaRateRequest : ApiRequest<GachaStepupGachaRateRequest, GachaStepupGachaRateResponse>
{
    public int lineup_id;
    public int menu_item_id;

    public override string GetPath => "/api/gacha/stepup_gacha/rate";
}

public sealed partial class GachaStepupGachaRateResponse : ApiResponse<GachaStepupGachaRateRequest, GachaStepupGachaRateResponse>
{
    public string html = "";
}

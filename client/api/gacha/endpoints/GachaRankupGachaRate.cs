/*
 * Fetches the rates of one rankup lineup as HTML; it is keyed by lineup_id, not by the
 * lineup_group_id used when drawing.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaRateRequest : ApiRequest<GachaRankupGachaRateRequest, GachaRankupGachaRateResponse>
{
    public int lineup_id;
    public int menu_item_id;

    public override string GetPath => "/api/gacha/rankup_gacha/rate";
}

public sealed partial class GachaRankupGachaRateResponse : ApiResponse<GachaRankupGachaRateRequest, GachaRankupGachaRateResponse>
{
    public string html = "";
}

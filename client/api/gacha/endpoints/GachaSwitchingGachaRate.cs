/*
 * Fetches the rates of one switching gacha lineup as HTML, which holds the whole answer as a
 * single string.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaRateRequest : ApiRequest<GachaSwitchingGachaRateRequest, GachaSwitchingGachaRateResponse>
{
    public int lineup_id;
    public int menu_item_id;

    public override string GetPath => "/api/gacha/switching_gacha/rate";
}

public sealed partial class GachaSwitchingGachaRateResponse : ApiResponse<GachaSwitchingGachaRateRequest, GachaSwitchingGachaRateResponse>
{
    public string html = "";
}

/*
 * Fetches the rates of one duplication gacha step as ready-made HTML, so the client gets markup to
 * display and no separate rate values.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaDuplicationGachaRateRequest
    : ApiRequest<GachaDuplicationGachaRateRequest, GachaDuplicationGachaRateResponse>
{
    public int menu_item_id;
    public int step_id;

    public override string GetPath => "/api/gacha/duplication_gacha/rate";
}

public sealed partial class GachaDuplicationGachaRateResponse
    : ApiResponse<GachaDuplicationGachaRateRequest, GachaDuplicationGachaRateResponse>
{
    public string html = "";
}

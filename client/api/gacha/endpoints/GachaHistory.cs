/*
 * Fetches the gacha draw history; the request has no parameters of its own, so it offers no paging
 * or filter.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaHistoryRequest : ApiRequest<GachaHistoryRequest, GachaHistoryResponse>
{
    public override string GetPath => "/api/gacha/history";
}

public sealed partial class GachaHistoryResponse : ApiResponse<GachaHistoryRequest, GachaHistoryResponse>
{
    public GachaHistory[] histories = [];
}

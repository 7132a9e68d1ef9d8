/*
 * Fetches the limited gacha draw history, which has its own endpoint and record type apart from
 * the general gacha history.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaHistoryRequest : ApiRequest<LimitedGachaHistoryRequest, LimitedGachaHistoryResponse>
{
    public override string GetPath => "/api/limited_gacha/history";
}

public sealed partial class LimitedGachaHistoryResponse : ApiResponse<LimitedGachaHistoryRequest, LimitedGachaHistoryResponse>
{
    public LimitedGachaHistory[] histories = [];
}

/*
 * Fetches the duel history rows with a fieldless request; the array starts empty rather than null.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpHistoryRequest : ApiRequest<PvpHistoryRequest, PvpHistoryResponse>
{
    public override string GetPath => "/api/pvp/history";
}

public sealed partial class PvpHistoryResponse : ApiResponse<PvpHistoryRequest, PvpHistoryResponse>
{
    public PvpBattleHistory[] pvp_histories = [];
}

/*
 * Describes the fight history call: the request has no fields, and the reply sets the player's own
 * standing beside an array of past fights that starts empty.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExHistoryRequest : ApiRequest<PvpExHistoryRequest, PvpExHistoryResponse>
{
    public override string GetPath => "/api/pvp_ex/history";
}

public sealed partial class PvpExHistoryResponse : ApiResponse<PvpExHistoryRequest, PvpExHistoryResponse>
{
    public int my_combo_count;
    public int my_point;
    public int my_ranking;
    public PvpExBattleHistory[] pvp_ex_histories = [];
}

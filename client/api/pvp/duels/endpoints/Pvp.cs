/*
 * Loads the duel top data: a fieldless request returns opponents and the player's own record,
 * which OnFinishResponse hands to PvpEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpRequest : ApiRequest<PvpRequest, PvpResponse>
{
    public override string GetPath => "/api/pvp/";
}

public sealed partial class PvpResponse : ApiResponse<PvpRequest, PvpResponse>
{
    public PvpRankingPlayer[] opponent_players = [];
    public PvpPvpPlayer pvp_player = new();
}

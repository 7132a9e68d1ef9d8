/*
 * Fetches just an opponent list, in the same record type that PvpResponse and PvpBattleResponse
 * carry.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpOpponentRequest : ApiRequest<PvpOpponentRequest, PvpOpponentResponse>
{
    public override string GetPath => "/api/pvp/opponent";
}

public sealed partial class PvpOpponentResponse : ApiResponse<PvpOpponentRequest, PvpOpponentResponse>
{
    public PvpRankingPlayer[] opponent_players = [];
}

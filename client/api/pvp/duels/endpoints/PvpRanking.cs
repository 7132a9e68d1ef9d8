/*
 * Fetches the duel ranking with a fieldless request, in the same PvpRankingPlayer rows as the
 * opponent lists.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpRankingRequest : ApiRequest<PvpRankingRequest, PvpRankingResponse>
{
    public override string GetPath => "/api/pvp/ranking";
}

public sealed partial class PvpRankingResponse : ApiResponse<PvpRankingRequest, PvpRankingResponse>
{
    public PvpRankingPlayer[] ranking_players = [];
}

/*
 * Fetches season ranking rows from a given offset, which is 0 unless set; OnFinishResponse passes
 * the reply to MultiPvpEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpRankingSeasonRequest : ApiRequest<MultiPvpRankingSeasonRequest, MultiPvpRankingSeasonResponse>
{
    public int offset;

    public override string GetPath => "/api/multi_pvp/ranking/season";
}

public sealed partial class MultiPvpRankingSeasonResponse : ApiResponse<MultiPvpRankingSeasonRequest, MultiPvpRankingSeasonResponse>
{
    public MultiPvpRankingPlayer[] ranking_players = [];
}

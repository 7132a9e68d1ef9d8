/*
 * Asks for the ranking, with is_last_week choosing the week (false unless set), and receives the
 * player's own standing apart from the ranked players.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExRankingRequest : ApiRequest<PvpExRankingRequest, PvpExRankingResponse>
{
    public bool is_last_week;

    public override string GetPath => "/api/pvp_ex/ranking";
}

public sealed partial class PvpExRankingResponse : ApiResponse<PvpExRankingRequest, PvpExRankingResponse>
{
    public int my_combo_count;
    public int my_point;
    public int my_ranking;
    public PvpExRankingPlayer[] ranking_players = [];
}

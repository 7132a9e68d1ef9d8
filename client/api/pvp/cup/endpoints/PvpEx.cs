/*
 * Fetches the cup's main state with a request that has no parameters; when the response finishes,
 * it is handed whole to PvpExEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExRequest : ApiRequest<PvpExRequest, PvpExResponse>
{
    /// <summary>
    /// The trailing slash is part of this path.
    /// </summary>
    public override string GetPath => "/api/pvp_ex/";
}

public sealed partial class PvpExResponse : ApiResponse<PvpExRequest, PvpExResponse>
{
    public bool is_in_term;
    public PvpExRankingPlayer[] opponent_players = [];
    public PvpExChallenge pvp_ex_challenge = new();
    public PvpExPvpExPlayer pvp_ex_player = new();
    public PvpExRealtimeTopPlayer[] realtime_top_players = [];
}

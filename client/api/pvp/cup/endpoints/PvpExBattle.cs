/*
 * Starts a cup battle against one opponent and returns the fight together with refreshed ladder
 * data, which the response's finish step passes on to PvpExEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExBattleRequest : ApiRequest<PvpExBattleRequest, PvpExBattleResponse>
{
    public string target_player_id = "";
    /// <summary>
    /// Set along with target_player_id, as opponents are identified by player and world.
    /// </summary>
    public int target_world_id;

    public override string GetPath => "/api/pvp_ex/battle";
}

public sealed partial class PvpExBattleResponse : ApiResponse<PvpExBattleRequest, PvpExBattleResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public PvpExBattleResult battle_result = new();
    public PvpExRankingPlayer[] opponent_players = [];
    public PvpExChallenge pvp_ex_challenge = new();
    public PvpExRealtimeTopPlayer[] realtime_top_players = [];
    public ItemUpdatedItem[] updated_items = [];
}

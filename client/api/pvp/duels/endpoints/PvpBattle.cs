/*
 * Starts a duel against a target given by player id, world id and ranking. The reply's
 * is_battle_executed tells whether the fight took place; when it is false, OnFinishResponse uses
 * only opponent_players.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpBattleRequest : ApiRequest<PvpBattleRequest, PvpBattleResponse>
{
    public string target_player_id = "";
    public int target_ranking;
    public int target_world_id;

    public override string GetPath => "/api/pvp/battle";
}

public sealed partial class PvpBattleResponse : ApiResponse<PvpBattleRequest, PvpBattleResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public PvpBattleResult battle_result = new();
    public bool is_battle_executed;
    public PvpRankingPlayer[] opponent_players = [];
    public PvpOverview pvp_challenge = new();
    public PvpRankingChange ranking_change = new();
    public ItemUpdatedItem[] updated_items = [];
}

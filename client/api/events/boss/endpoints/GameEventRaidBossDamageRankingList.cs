/*
 * Fetches the damage ranking of one raid boss, with the player's own damage and place beside the
 * ranked players and reward borders.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossDamageRankingListRequest
    : ApiRequest<GameEventRaidBossDamageRankingListRequest, GameEventRaidBossDamageRankingListResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/damage_ranking/list";
}

public sealed partial class GameEventRaidBossDamageRankingListResponse
    : ApiResponse<GameEventRaidBossDamageRankingListRequest, GameEventRaidBossDamageRankingListResponse>
{
    public int aggregation_status;
    /// <summary>
    /// The player's own figures lie directly in the answer, not in a my_ranking record.
    /// </summary>
    public long damage;
    public int rank;
    public GameEventRankingRankingGroup[] ranking_groups = [];
    public GameEventRankingRankingForReward[] ranking_groups_for_reward = [];
}

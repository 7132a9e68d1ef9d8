/*
 * Pairs the request for one raid boss's ranking list with its reply. The two group arrays start
 * empty rather than null, so code can loop over them even when the reply left them unset.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRankingListRequest
    : ApiRequest<GameEventRaidBossRankingListRequest, GameEventRaidBossRankingListResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/ranking/list";
}

public sealed partial class GameEventRaidBossRankingListResponse
    : ApiResponse<GameEventRaidBossRankingListRequest, GameEventRaidBossRankingListResponse>
{
    public int aggregation_status;
    public int point;
    public int rank;
    public GameEventRankingRankingGroup[] ranking_groups = [];
    public GameEventRankingRankingForReward[] ranking_groups_for_reward = [];
}

/*
 * Joins the items whose RankingRewardGroupId equals this Id, and caches them.
 */
namespace MasterData;

public sealed partial class RaidBossRankingRewardGroupData
{
    public IGameEventRankingEventReward[] Rewards =>
        field ??= Tables.RaidBossRankingRewardDetail.AllWith(row => row.RankingRewardGroupId, Id);
}

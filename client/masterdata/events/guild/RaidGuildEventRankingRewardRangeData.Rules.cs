/*
 * Joins the items of this rank range and caches them.
 */
namespace MasterData;

public sealed partial class RaidGuildEventRankingRewardRangeData
{
    public IReward[] Rewards => field ??= Tables.RaidGuildEventRankingRewardDetail.AllWith(row => row.RankingRewardRangeId, Id);
}

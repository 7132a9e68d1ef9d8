/*
 * Fetches the rewards whose RewardGroupId is this Id, on first use.
 */
namespace MasterData;

public sealed partial class PvpRankingRewardGroupData : IPvpRewardGroup
{
    public IPvpRewardDetail[] Rewards => field ??= Tables.PvpRankingReward.AllWith(row => row.RewardGroupId, Id);
}

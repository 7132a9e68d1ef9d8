/*
 * Collects the group's reward items on first use and keeps them.
 */
namespace MasterData;

public sealed partial class RaidBossPointRewardGroupData
{
    public RaidBossPointRewardDetailData[] Rewards => field ??= Tables.RaidBossPointRewardDetail.AllWith(row => row.PointRewardGroupId, Id);
}

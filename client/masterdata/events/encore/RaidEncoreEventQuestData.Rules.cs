/*
 * Finds the clear rewards that share this quest's ClearRewardGroupId and caches them.
 */
namespace MasterData;

public sealed partial class RaidEncoreEventQuestData
{
    public RaidEncoreEventClearRewardData[] Rewards =>
        field ??= Tables.RaidEncoreEventClearReward.AllWith(row => row.ClearRewardGroupId, ClearRewardGroupId);
}

/*
 * Collects a group's items by matching its ID, then caches the array.
 */
namespace MasterData;

public sealed partial class RaidBossDamageRankingRewardGroupData
{
    public IGameEventRankingEventReward[] Rewards =>
        field ??= Tables.RaidBossDamageRankingRewardDetail.AllWith(row => row.DamageRankingRewardGroupId, Id);
}

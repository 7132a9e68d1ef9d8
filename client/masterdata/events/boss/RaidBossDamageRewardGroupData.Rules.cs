/*
 * Gathers a threshold's items on first use and then shares one array.
 */
namespace MasterData;

public sealed partial class RaidBossDamageRewardGroupData
{
    public RaidBossDamageRewardDetailData[] Rewards =>
        field ??= Tables.RaidBossDamageRewardDetail.AllWith(row => row.DamageRewardGroupId, Id);
}

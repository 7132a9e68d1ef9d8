/*
 * Joins the row to its reward items by RewardGroupId, on the first read, and keeps the result.
 */
namespace MasterData;

public sealed partial class GenesisLoginBonusRewardData
{
    public GenesisLoginBonusRewardDetailData[] Details =>
        field ??= Tables.GenesisLoginBonusRewardDetail.AllWith(row => row.RewardGroupId, RewardGroupId);
}

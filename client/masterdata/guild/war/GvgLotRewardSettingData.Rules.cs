/*
 * Finds the item an outcome yields.
 */
namespace MasterData;

public sealed partial class GvgLotRewardSettingData
{
    /// <summary>
    /// Null for an empty outcome, which wins nothing and needs no detail row.
    /// </summary>
    public GvgLotRewardDetailData? RewardDetail =>
        field ??= IsEmpty ? null : Tables.GvgLotRewardDetail.RequiredWith(row => row.LotRewardSettingId, Id);
}

/*
 * Resolves a group member into its items. IsFixedReward decides which table RewardDetailGroupId
 * refers to, so at least one of the two arrays is empty.
 */
namespace MasterData;

public sealed partial class GvgRewardGroupData
{
    public GvgFixedRewardDetailData[] FixedRewards =>
        field ??= IsFixedReward ? Tables.GvgFixedRewardDetail.AllWith(row => row.RewardDetailGroupId, RewardDetailGroupId) : [];

    /// <summary>
    /// OfType drops the null details of empty outcomes.
    /// </summary>
    public GvgLotRewardDetailData[] LotRewards => field ??=
    [
        .. Tables.GvgLotRewardSetting
            .Where(outcome => !IsFixedReward && outcome.RewardDetailGroupId == RewardDetailGroupId)
            .Select(outcome => outcome.RewardDetail)
            .OfType<GvgLotRewardDetailData>(),
    ];
}

/*
 * Flattens a site's reward into item arrays: RewardGroupId finds the group members, and each
 * member contributes its fixed or its lottery items. Results are kept after the first read.
 */
namespace MasterData;

public sealed partial class GvgSiteRewardData
{
    public GvgRewardGroupData[] RewardGroups => field ??= Tables.GvgRewardGroup.AllWith(row => row.RewardGroupId, RewardGroupId);

    public GvgFixedRewardDetailData[] FixedRewards => field ??= [.. RewardGroups.SelectMany(group => group.FixedRewards)];

    public GvgLotRewardDetailData[] LotRewards => field ??= [.. RewardGroups.SelectMany(group => group.LotRewards)];
}

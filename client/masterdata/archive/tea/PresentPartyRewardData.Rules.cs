/*
 * Finds the items of a reward in the table that its setting type names. At most one of the two
 * lists is filled, so callers can join both.
 */
namespace MasterData;

public sealed partial class PresentPartyRewardData
{
    public bool IsNormalReward => RewardSettingType == PresentPartyRewardSettingType.normal;

    public PresentPartyNormalRewardData[] NormalRewards =>
        field ??= IsNormalReward ? Tables.PresentPartyNormalReward.AllWith(row => row.PresentPartyRewardId, Id) : [];

    public PresentPartyMemberRewardData[] MemberRewards => field ??= RewardSettingType == PresentPartyRewardSettingType.member
        ? Tables.PresentPartyMemberReward.AllWith(row => row.PresentPartyRewardId, Id)
        : [];
}

/*
 * Holds one draw's outcome in the form the result layer reads: rewards and bonuses come straight
 * from the response, while the detail model can be exchanged.
 */
namespace Korvane.Town.Gacha;

/// <summary>What one draw has brought, and the gacha as it stands afterwards.</summary>
public sealed class ResultModel(DetailModelBase detailModel, GachaExecuteResultInfo info)
{
    public DetailModelBase DetailModel { get; set; } = detailModel;
    public GachaPaymentItemInfo? PaidWith { get; set; }
    public IGachaExecuteReward[] Rewards => info.reward_info_list;
    public ItemEntity[] BonusItems => info.bonus_info.gain_items;
    public GachaExecuteFragmentRewardInfo FragmentRewardInfo => info.bonus_info.fragment_reward_info;
    /// <summary>
    /// Converted once at construction, unlike the properties above that read through to info.
    /// </summary>
    public CommonItemConvertContent[] ConvertedItemList { get; } = [.. info.bonus_info.converted_items.ToCommonItemConvertContents()];
}

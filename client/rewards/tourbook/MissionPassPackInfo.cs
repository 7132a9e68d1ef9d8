/*
 * Presents a mission pass campaign to the shop's confirm dialog as one pack. Name, store price and
 * end date are read from the campaign on each access, while ContentItems is worked out once, when
 * the object is made, so later changes to the steps do not reach it.
 */
using Korvane.Common.Shop;
using Korvane.Town;

namespace Pellox.Town.MissionPass;

/// <summary>The Tour Book as something to buy: all its paid prizes, added up, the Sea Glass first.</summary>
public sealed class MissionPassPackInfo(MissionPassCampaign campaign) : UnlimitedPack, IConfirmItemPackInfo
{
    public string PackName => campaign.Name;
    public string PackDescription => campaign.Description;
    public string PackLocalizedPrice => campaign.StoreLocalizedPrice;
    public IPrice Price { get; } = new RealMoneyPrice();
    public IPrice[] Prices => [];
    public bool IsRealMoney => true;
    public bool IsMissionPass => true;
    public DateTimeOffset EndAt => campaign.EndAt;
    public DateTimeOffset MissionPassPeriodEndAt => campaign.EndAt;
    public string NoticeMessage => LocalizationText.Get("MissionPassCautionDialog-Message");

    /// <summary>
    /// Sorting comes before grouping because GroupBy keeps the order in which keys first appear.
    /// Quantities of the same type and id are summed as long: 100 at step 1 and 50 at step 4 become
    /// one entry of 150.
    /// </summary>
    public IConfirmItem[] ContentItems { get; } = [.. Section(
        "ShopConfirmMissionPassRewardTitle",
        campaign.steps.SelectMany(step => step.rewards).Where(reward => reward.IsPremiumReward)
            .OrderByDescending(reward => reward.ItemType == ItemType.common_hime).ThenBy(reward => reward.StepId)
            .GroupBy(reward => (reward.ItemType, reward.ItemId), reward => (long)reward.ItemQuantity)
            .Select(same => new PassPackItem(same.Key.ItemType, same.Key.ItemId, same.Sum())))];
}

/*
 * Turns a login reward of any kind into an item list entry.
 */
namespace MasterData;

public static class CampaignLoginBonusRewardExtensions
{
    public static CommonItemListContent ToItemListContent(this ICampaignLoginBonusReward reward) =>
        new(reward.ItemType, reward.ItemId, reward.ItemQuantity);
}

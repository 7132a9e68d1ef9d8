/*
 * Kinds of advertisement reward; 0 is no member.
 */
namespace MasterData;

public enum AdvertisementRewardType
{
    gacha_freeplay = 1,
    home_reward = 2,
    shop_article_buy = 3,
    produce_bulk_battle = 4,
    breed_freeplay = 5,
}

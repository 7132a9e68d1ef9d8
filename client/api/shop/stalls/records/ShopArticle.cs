/*
 * Holds an article's raw fields. The other partial half gives their zeros a meaning: a maximum of
 * 0 is no limit, and 0 in price_variation_group_id, advertisement_reward_id or open_vip_level
 * means that the article has no such feature.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopArticle
{
    public int advertisement_reward_id;
    public int article_id;
    public int daily_max_quantity;
    public int daily_purchased_quantity;
    public string description = "";
    public int display_discount_rate;
    public string end_at = "";
    public int monthly_max_quantity;
    public int monthly_purchased_quantity;
    public string name = "";
    public int open_vip_level;
    public ShopPaymentItem[] payment_items = [];
    public int price_variation_group_id;
    public int priority;
    public int resource_id;
    public ItemEntity[] reward_items = [];
    public int total_max_quantity;
    public int total_purchased_quantity;
    public int weekly_max_quantity;
    public int weekly_purchased_quantity;
}

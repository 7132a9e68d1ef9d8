/*
 * Offers a TokenProduct with bonus items, a period and a remaining purchase count; the times are
 * raw strings here.
 */
namespace Korvane.Network.Apis;

public sealed partial class CreditCardShopArticle
{
    public ItemEntity[] bonus_item_entities = [];
    public string end_at = "";
    public TokenProduct product = new();
    public int remaining_purchase_count;
    public string resource_id = "";
    public string start_at = "";
}

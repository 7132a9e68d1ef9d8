/*
 * Buys a quantity of an article; the request also sends current_item_info and states whether the
 * menu is needed in return. The answer brings item changes, missions and the menu with its
 * articles, which the finishing step passes to the ShopEntity if there is one.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopBuyRequest : ApiRequest<ShopBuyRequest, ShopBuyResponse>
{
    public int article_id;
    public ItemEntity[] current_item_info = [];
    public bool needs_menu_response_after_purchase;
    public int quantity;

    public override string GetPath => "/api/shop/buy";
}

public sealed partial class ShopBuyResponse : ApiResponse<ShopBuyRequest, ShopBuyResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ShopMenu after_menu = new();
    public int article_id;
    public ShopArticle[] articles = [];
    public ItemConvertedItem[] converted_items = [];
    public bool has_unreceived_charge_rewards;
    public int quantity;
    public ItemUpdatedItem[] updated_items = [];
}

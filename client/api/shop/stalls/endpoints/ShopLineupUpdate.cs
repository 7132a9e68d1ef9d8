/*
 * Renews the lineup of a menu on request, as a free update or not. The answer gives the items used
 * and the menu with its articles, which the finishing step puts together.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopLineupUpdateRequest : ApiRequest<ShopLineupUpdateRequest, ShopLineupUpdateResponse>
{
    public bool is_for_free_update;
    public int menu_id;

    public override string GetPath => "/api/shop/lineup/update";
}

public sealed partial class ShopLineupUpdateResponse : ApiResponse<ShopLineupUpdateRequest, ShopLineupUpdateResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ShopMenu after_menu = new();
    public ShopArticle[] articles = [];
    public ItemUpdatedItem[] used_items = [];
}

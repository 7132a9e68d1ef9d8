/*
 * Groups store shop articles under a menu with its texts and ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class StoreShopMenu
{
    public StoreShopArticle[] articles = [];
    public string catch_copy = "";
    public int menu_id;
    public string name = "";
    public string resource_id = "";
}

/*
 * Groups credit card articles under a menu with its name, catch copy and resource id.
 */
namespace Korvane.Network.Apis;

public sealed partial class CreditCardShopMenu
{
    public CreditCardShopArticle[] articles = [];
    public string catch_copy = "";
    public int menu_id;
    public string name = "";
    public string resource_id = "";
}

/*
 * Holds a menu's raw fields without its articles, which responses carry beside it and
 * UpdateArticles attaches. Free manual updates are kept as a maximum and a number already made,
 * from which the other partial half derives the remainder.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopMenu
{
    public int article_display_type;
    public int catalog_type;
    public string catch_copy = "";
    public string end_at = "";
    public int executed_manual_update_count_by_free;
    public bool has_free_shop_articles;
    public bool is_article_update;
    public bool is_display_badge_of_new_shop;
    public string last_auto_updated_at = "";
    public int max_manual_update_count_by_free;
    public int menu_id;
    public int menu_type;
    public string name = "";
    public int needs_coin_for_manual_update;
    public string next_auto_update_at = "";
    public int open_player_rank;
    public int open_vip_level;
    public int resource_id;
    public ShopUseableItem[] useable_items = [];
}

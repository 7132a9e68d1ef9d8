/*
 * Holds one rankup gacha as the server sends it, with its lineup groups, payment units and tiers.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaDetail
{
    public GachaBackgroundDisplayInfo[] background_display_info = [];
    public string body_text_id = "";
    public GachaDisplayInfo display_info = new();
    public GachaLinkInfo exchange_link_info = new();
    public GachaRankupGachaLineupGroup[] lineup_groups = [];
    public int menu_item_id;
    public GachaRankupGachaPaymentUnit[] payment_units = [];
    public float pickup_appearance_rate;
    public int played_count;
    /// <summary>
    /// Matches a lineup_group_id in lineup_groups, not an array index; the change_lineup_group
    /// endpoint switches it.
    /// </summary>
    public int selected_lineup_group_id;
    public GachaLinkInfo shop_link_info = new();
    public int tier_count;
    /// <summary>
    /// Look it up by the tier_number of the entries in tiers rather than by position.
    /// </summary>
    public int tier_number;
    public GachaRankupGachaTier[] tiers = [];
    public int total_played_count;
    public GachaTreasureChestInfo treasure_chest_info = new();
}

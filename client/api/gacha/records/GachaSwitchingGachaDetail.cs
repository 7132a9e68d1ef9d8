/*
 * Holds one switching gacha as the server sends it; costs are not found here but in the payment
 * units of each lineup.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaDetail
{
    public string body_text_id = "";
    public GachaDisplayInfo display_info = new();
    public GachaLinkInfo exchange_link_info = new();
    public GachaSwitchingGachaLineupGroup[] lineup_groups = [];
    public int menu_item_id;
    public string pickup_select_background_resource_name = "";
    /// <summary>
    /// Applies to the gacha as a whole, separate from the free-play counts in payment units.
    /// </summary>
    public GachaPlayLimitInfo play_limit_info = new();
    public GachaLinkInfo shop_link_info = new();
    public string switching_gacha_name = "";
    public GachaTicketInfo ticket_info = new();
    public GachaTreasureChestInfo treasure_chest_info = new();
}

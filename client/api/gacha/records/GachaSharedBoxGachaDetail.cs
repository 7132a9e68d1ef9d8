/*
 * Holds one shared-box gacha as the server sends it; the other half of this class exposes typed
 * views of it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSharedBoxGachaDetail
{
    public GachaBackgroundDisplayInfo[] background_display_info = [];
    public string body_text_id = "";
    public GachaDisplayInfo display_info = new();
    public GachaLinkInfo game_event_link_info = new();
    public bool is_genesis_gacha;
    public int menu_item_id;
    /// <summary>
    /// Raw text, parsed anew by each read of NextResetAt.
    /// </summary>
    public string next_reset_at = "";
    public GachaSharedBoxGachaPaymentUnit[] payment_units = [];
    public string shared_box_gacha_name = "";
    public string shared_box_revision = "";
    /// <summary>
    /// PickupUnits filters this once and keeps the result, so fill it before that property is read.
    /// </summary>
    public GachaSharedBoxGachaSharedBox[] shared_boxes = [];
    public GachaTreasureChestInfo treasure_chest_info = new();
}

/*
 * Holds one limited gacha as the server sends it; the typed half parses end_at and casts
 * reset_condition_type.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaDetail
{
    public string background_resource_name = "";
    public string body_text_id = "";
    public string end_at = "";
    public int item_left_count;
    public int limited_gacha_id;
    public string limited_gacha_name = "";
    public int lineup_id;
    public int linked_exchange_menu_id;
    /// <summary>
    /// A draw request takes its payment_unit_id and redeeming_item_id from here.
    /// </summary>
    public LimitedGachaPaymentUnit[] payment_units = [];
    public LimitedGachaLotItem[] pickup_items = [];
    public int reset_condition_type;
    public int total_appear_count;
}

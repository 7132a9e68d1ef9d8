/*
 * Describes one gacha menu entry; its id keys the detail requests, gacha_type tells the kinds
 * apart, and its dates are raw text.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaMenuMenuGroup
{
    public int catalog_equipment_set_id;
    public string end_at = "";
    public int gacha_pickup_type;
    public int gacha_type;
    public int id;
    public bool is_free_playable;
    public bool is_free_playable_advertisement;
    public bool is_probability_hide;
    public string next_reset_at = "";
    public string start_at = "";
}

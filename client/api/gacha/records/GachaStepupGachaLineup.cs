/*
 * Describes one stepup lineup with its featured item, bonus and artwork; lineup_id goes into draw
 * and rate requests.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaStepupGachaLineup
{
    public string appeal_text = "";
    public GachaBackgroundDisplayInfo[] background_display_info = [];
    public ItemEntity bonus_item_entity = new();
    public bool is_exist_treasure_chest;
    public int lineup_id;
    public GachaPickup pickup = new();
}

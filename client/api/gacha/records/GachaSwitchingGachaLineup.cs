/*
 * Describes one switching lineup, complete with its own payment units, so changing lineup can also
 * change the price and free plays.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaLineup
{
    public GachaBackgroundDisplayInfo[] background_display_info = [];
    public ItemEntity bonus_item_entity = new();
    public bool is_exist_treasure_chest;
    public int lineup_id;
    public GachaSwitchingGachaPaymentUnit[] payment_units = [];
    public GachaPickup pickup = new();
    public GachaSwitchingGachaLineupScenario scenario = new();
}

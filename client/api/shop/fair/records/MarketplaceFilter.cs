/*
 * Groups the search conditions for the marketplace as plain values: lists of ids and types, a
 * range for the breed level and lower bounds per sub-equipment slot type. The lists start empty
 * rather than null.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceFilter
{
    public long[] battle_skill_level_ids1 = [];
    public long[] battle_skill_level_ids2 = [];
    public MarketplaceFilterIntRange breed_level = new();
    public int[] earn_levels = [];
    public int[] element_types = [];
    public int genesis_filter_type;
    public int[] passive_skill_ids = [];
    public int[] rarities = [];
    public int[] sell_price_item_types = [];
    public MarketplaceFilterSubEquipmentSlot[] sub_equipment_slots = [];
    public int sub_unit_id;
    public int[] tag_ids = [];
    public int[] talent_types = [];
    public int[] weapon_types = [];
}

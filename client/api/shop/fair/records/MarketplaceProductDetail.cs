/*
 * Describes a listing in full, adding skills, attribute maxima, breeding and breakthrough counts
 * and sub-equipment to the price. Unlike MarketplaceProduct it has no token_id, so code that needs
 * one has to take it from another object.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceProductDetail
{
    public long battle_skill_level_id1;
    public long battle_skill_level_id2;
    public int breakthrough_count;
    public int breed_level;
    public int breeded_count;
    public int earn_level;
    public int id;
    public string listed_at = "";
    public int max_agility;
    public int max_intelligence;
    public int max_strength;
    public int max_vitality;
    public int[] passive_skill_ids = [];
    public int price;
    public int sell_price_item_type;
    public int[] sub_equipment_types = [];
    public int sub_unit_avatar_id;
    public int talent_type;
    public int token_energy;
    public int total_lesson_point;
}

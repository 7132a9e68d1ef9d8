/*
 * Starts a breeding from a base unit, a consumed unit and the chosen items, and returns a preview
 * of the result. The answer also carries the state that OnFinishResponse stores at once, before
 * the player has made a choice.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBreedPreparationRequest : ApiRequest<UnitBreedPreparationRequest, UnitBreedPreparationResponse>
{
    public int base_sub_unit_id;
    public ItemEntity[] consume_item_info_list = [];
    public ItemEntity[] consume_support_item_list = [];
    public int consumed_sub_unit_id;
    public bool is_advertisement_freeplay;
    public int[] unit_crystal_sub_unit_ids = [];

    public override string GetPath => "/api/unit/breed/preparation";
}

public sealed partial class UnitBreedPreparationResponse : ApiResponse<UnitBreedPreparationRequest, UnitBreedPreparationResponse>
{
    public long[] after_battle_skill_level_ids = [];
    public UnitBaseParameter after_max_base_parameter = new();
    public UnitBaseParameter after_max_base_parameter_without_crystal_bonus = new();
    public int[] after_passive_skill_ids = [];
    public int[] after_sub_equipment_slots = [];
    public int after_talent_type;
    /// <summary>
    /// Stored together with the consumed unit's record in one update, as both units' breeding state
    /// comes back.
    /// </summary>
    public UnitPlayerBreedSubUnit base_player_breed_sub_unit = new();
    public UnitBaseParameter before_max_base_parameter = new();
    /// <summary>
    /// Applied last by OnFinishResponse, even when no breed entity is stored.
    /// </summary>
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public UnitPlayerBreedSubUnit consumed_player_breed_sub_unit = new();
    public ItemUpdatedItem[] updated_items = [];
}

/*
 * Asks for a breeding preview without sending any parameters, so the answer itself names the base
 * unit. It carries no items or breed records, and receiving it therefore changes no stored entity.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBreedContinueRequest : ApiRequest<UnitBreedContinueRequest, UnitBreedContinueResponse>
{
    public override string GetPath => "/api/unit/breed/continue";
}

public sealed partial class UnitBreedContinueResponse : ApiResponse<UnitBreedContinueRequest, UnitBreedContinueResponse>
{
    public long[] after_battle_skill_level_ids = [];
    public UnitBaseParameter after_max_base_parameter = new();
    public int[] after_passive_skill_ids = [];
    public int[] after_sub_equipment_slots = [];
    public int after_talent_type;
    public int base_player_sub_unit_id;
    public UnitBaseParameter before_max_base_parameter = new();
}

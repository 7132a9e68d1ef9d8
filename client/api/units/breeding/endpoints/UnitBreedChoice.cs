/*
 * Submits the player's decision on a prepared breeding as a single flag, without naming the unit.
 * The answer supplies the base unit, its breed record and the changes to items and equipment that
 * OnFinishResponse stores.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBreedChoiceRequest : ApiRequest<UnitBreedChoiceRequest, UnitBreedChoiceResponse>
{
    public bool is_change;

    public override string GetPath => "/api/unit/breed/choice";
}

public sealed partial class UnitBreedChoiceResponse : ApiResponse<UnitBreedChoiceRequest, UnitBreedChoiceResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public UnitPlayerBreedSubUnit base_player_breed_sub_unit = new();
    public UnitPlayerSubUnit base_player_sub_unit = new();
    public ItemConvertedItem[] division_converted_items = [];
    public ItemUpdatedItem[] division_updated_items = [];
    public int[] removed_player_equipment_ids = [];
}

/*
 * Loads the figures for breeding one base unit: training values, duplication rates, the crystal
 * bonus switch and the count of free plays run with an advertisement.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBreedTopRequest : ApiRequest<UnitBreedTopRequest, UnitBreedTopResponse>
{
    public int base_player_sub_unit_id;

    public override string GetPath => "/api/unit/breed/top";
}

public sealed partial class UnitBreedTopResponse : ApiResponse<UnitBreedTopRequest, UnitBreedTopResponse>
{
    public UnitBreedTopResponseBreedValueDuplicationRates[] breed_value_duplication_rates = [];
    public int current_training_value;
    public int freeplay_executed_count_with_advertisement;
    public bool is_enable_crystal_bonus;
    public int max_training_value;
}

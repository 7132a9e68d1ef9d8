/*
 * Carries the same fields as the submit request, but to /api/unit/training/passing. Its response
 * reports only missions and items, so neither training seeds nor updated units can be read from
 * it.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitTrainingPassingRequest : ApiRequest<UnitTrainingPassingRequest, UnitTrainingPassingResponse>
{
    public bool[] execution = [];
    public UnitTrainingSeed training_seed = new();
    public int training_type;
    public int use_item_id;
    public int use_item_type;

    public override string GetPath => "/api/unit/training/passing";
}

public sealed partial class UnitTrainingPassingResponse : ApiResponse<UnitTrainingPassingRequest, UnitTrainingPassingResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemUpdatedItem[] updated_items = [];
}

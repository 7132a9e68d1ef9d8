/*
 * Sends one training seed, its execution flags and the item used to /api/unit/training/submit.
 * Unlike the passing response, which shares these inputs, this one also returns training seeds,
 * updated units and character rank conditions.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitTrainingSubmitRequest : ApiRequest<UnitTrainingSubmitRequest, UnitTrainingSubmitResponse>
{
    public bool[] execution = [];
    public UnitTrainingSeed training_seed = new();
    public int training_type;
    public int use_item_id;
    public int use_item_type;

    public override string GetPath => "/api/unit/training/submit";
}

public sealed partial class UnitTrainingSubmitResponse : ApiResponse<UnitTrainingSubmitRequest, UnitTrainingSubmitResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public UnitTrainingSeed[] training_seeds = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit[] updated_units = [];
}

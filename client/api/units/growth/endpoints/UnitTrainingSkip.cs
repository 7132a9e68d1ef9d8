/*
 * Asks /api/unit/training/skip for a number of runs of one training without sending a seed or
 * execution flags, unlike submit. The response brings the counts, the parameters, further seeds
 * and the updated units.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitTrainingSkipRequest : ApiRequest<UnitTrainingSkipRequest, UnitTrainingSkipResponse>
{
    public int execution_count;
    public int player_sub_unit_id;
    public int training_id;
    public int use_item_id;
    public int use_item_type;

    public override string GetPath => "/api/unit/training/skip";
}

public sealed partial class UnitTrainingSkipResponse : ApiResponse<UnitTrainingSkipRequest, UnitTrainingSkipResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public UnitTrainingStatus before_base_parameter = new();
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    /// <summary>
    /// Reported separately from the execution_count that was asked for and from success_count.
    /// </summary>
    public int executed_count;
    public UnitTrainingStatus max_base_parameter = new();
    public int success_count;
    public UnitTrainingSeed[] training_seeds = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit[] updated_units = [];
}

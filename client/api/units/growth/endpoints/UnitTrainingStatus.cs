/*
 * Asks for one sub-unit's training state by id. The response gives two UnitTrainingStatus records,
 * one before and one maximum, along with training seeds that name their sub-unit and training.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitTrainingStatusRequest : ApiRequest<UnitTrainingStatusRequest, UnitTrainingStatusResponse>
{
    public int player_sub_unit_id;

    public override string GetPath => "/api/unit/training/status";
}

public sealed partial class UnitTrainingStatusResponse : ApiResponse<UnitTrainingStatusRequest, UnitTrainingStatusResponse>
{
    public UnitTrainingStatus before_base_parameter = new();
    public UnitTrainingStatus max_base_parameter = new();
    public UnitTrainingSeed[] training_seeds = [];
}

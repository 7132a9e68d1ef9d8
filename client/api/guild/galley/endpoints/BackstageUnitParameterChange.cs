/*
 * Changes which parameter a slot trains, named by slot index and a raw type number. The answer has
 * the same parts as a unit change, so both are applied to the entity alike.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageUnitParameterChangeRequest
    : ApiRequest<BackstageUnitParameterChangeRequest, BackstageUnitParameterChangeResponse>
{
    public int parameter_type;
    public int slot_index;

    public override string GetPath => "/api/backstage/unit/parameter/change";
}

public sealed partial class BackstageUnitParameterChangeResponse
    : ApiResponse<BackstageUnitParameterChangeRequest, BackstageUnitParameterChangeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public BackstageBoxLunch[] box_lunches = [];
    public BackstageGauge gauge = new();
    public BackstageSlot[] slots = [];
    public BackstageUpdatedSubUnit[] updated_sub_units = [];
}

/*
 * Puts a sub unit into a slot. The answer returns the state of the slots, gauge and box lunches as
 * well as changed units, because the swap affects more than one slot's unit.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageUnitChangeRequest : ApiRequest<BackstageUnitChangeRequest, BackstageUnitChangeResponse>
{
    public int slot_index;
    public int sub_unit_id;

    public override string GetPath => "/api/backstage/unit/change";
}

public sealed partial class BackstageUnitChangeResponse : ApiResponse<BackstageUnitChangeRequest, BackstageUnitChangeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public BackstageBoxLunch[] box_lunches = [];
    public BackstageGauge gauge = new();
    public BackstageSlot[] slots = [];
    public BackstageUpdatedSubUnit[] updated_sub_units = [];
}

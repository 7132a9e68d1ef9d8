/*
 * Fetches the whole backstage state: gauge, slots, box lunches, changed sub units and the flower
 * stand's boost rate. OnFinishResponse hands the entire answer to the backstage entity.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageRequest : ApiRequest<BackstageRequest, BackstageResponse>
{
    public override string GetPath => "/api/backstage/";
}

public sealed partial class BackstageResponse : ApiResponse<BackstageRequest, BackstageResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public BackstageBoxLunch[] box_lunches = [];
    public BackstageGauge gauge = new();
    public float parameter_up_rate_by_flower_stand;
    public BackstageSlot[] slots = [];
    public BackstageUpdatedSubUnit[] updated_sub_units = [];
}

/*
 * Uses one box lunch by its id. Since that spends an item and affects the backstage, the answer
 * brings changed items together with the gauge, box lunches and sub units.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageBoxLunchUseRequest : ApiRequest<BackstageBoxLunchUseRequest, BackstageBoxLunchUseResponse>
{
    public int box_lunch_id;

    public override string GetPath => "/api/backstage/box_lunch/use";
}

public sealed partial class BackstageBoxLunchUseResponse : ApiResponse<BackstageBoxLunchUseRequest, BackstageBoxLunchUseResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public BackstageBoxLunch[] box_lunches = [];
    public BackstageGauge gauge = new();
    public ItemUpdatedItem[] updated_items = [];
    public BackstageUpdatedSubUnit[] updated_sub_units = [];
}

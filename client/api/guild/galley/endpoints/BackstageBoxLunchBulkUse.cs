/*
 * Uses several box lunches in one call, listed as item entities rather than a single id. The
 * answer has the same fields as a single use, which lets both be read through
 * IBackstageBoxLunchUseResponse.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageBoxLunchBulkUseRequest : ApiRequest<BackstageBoxLunchBulkUseRequest, BackstageBoxLunchBulkUseResponse>
{
    public ItemEntity[] box_lunch_list = [];

    public override string GetPath => "/api/backstage/box_lunch/bulk_use";
}

public sealed partial class BackstageBoxLunchBulkUseResponse
    : ApiResponse<BackstageBoxLunchBulkUseRequest, BackstageBoxLunchBulkUseResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public BackstageBoxLunch[] box_lunches = [];
    public BackstageGauge gauge = new();
    public ItemUpdatedItem[] updated_items = [];
    public BackstageUpdatedSubUnit[] updated_sub_units = [];
}

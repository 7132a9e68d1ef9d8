/*
 * Extends the gauge by a number of steps, sending along the coin quantity the client reckons with
 * as a check. The answer brings the new gauge and changed items.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageGaugeExtendRequest : ApiRequest<BackstageGaugeExtendRequest, BackstageGaugeExtendResponse>
{
    public int extend_gauge_count;
    public int needs_coin_quantity_for_check;

    public override string GetPath => "/api/backstage/gauge/extend";
}

public sealed partial class BackstageGaugeExtendResponse : ApiResponse<BackstageGaugeExtendRequest, BackstageGaugeExtendResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public BackstageGauge gauge = new();
    public ItemUpdatedItem[] updated_items = [];
}

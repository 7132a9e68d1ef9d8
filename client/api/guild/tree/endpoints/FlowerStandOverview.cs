namespace Korvane.Network.Apis;

public sealed partial class FlowerStandOverviewRequest : ApiRequest<FlowerStandOverviewRequest, FlowerStandOverviewResponse>
{
    public override string GetPath => "/api/flower_stand/overview";
}

public sealed partial class FlowerStandOverviewResponse : ApiResponse<FlowerStandOverviewRequest, FlowerStandOverviewResponse>
{
    public FlowerStandEntity[] flower_stands = [];
    public int remaining_enhance_count;
    public string reset_enhance_count_at = "";
}

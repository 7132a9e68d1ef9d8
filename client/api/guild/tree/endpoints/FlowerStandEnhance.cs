namespace Korvane.Network.Apis;

public sealed partial class FlowerStandEnhanceRequest : ApiRequest<FlowerStandEnhanceRequest, FlowerStandEnhanceResponse>
{
    public int enhance_item_id;
    public int flower_stand_id;

    public override string GetPath => "/api/flower_stand/enhance";
}

public sealed partial class FlowerStandEnhanceResponse : ApiResponse<FlowerStandEnhanceRequest, FlowerStandEnhanceResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public FlowerStandEntity flower_stand = new();
    public FlowerStandEntity[] flower_stands = [];
    public int remaining_enhance_count;
    public ItemUpdatedItem[] updated_items = [];
}

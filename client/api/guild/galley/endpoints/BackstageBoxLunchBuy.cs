/*
 * Buys a quantity of one box lunch. The answer has no gauge or box lunch state, so finishing it
 * updates items and missions but not the backstage entity.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageBoxLunchBuyRequest : ApiRequest<BackstageBoxLunchBuyRequest, BackstageBoxLunchBuyResponse>
{
    public int box_lunch_id;
    public int quantity;

    public override string GetPath => "/api/backstage/box_lunch/buy";
}

public sealed partial class BackstageBoxLunchBuyResponse : ApiResponse<BackstageBoxLunchBuyRequest, BackstageBoxLunchBuyResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public ItemUpdatedItem[] updated_items = [];
}

/*
 * Opens a quantity of one box item and returns the stock changes, with items that were converted
 * into others listed separately.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemOpenBoxRequest : ApiRequest<ItemOpenBoxRequest, ItemOpenBoxResponse>
{
    public int item_id;
    public int quantity;

    public override string GetPath => "/api/item/open_box";
}

public sealed partial class ItemOpenBoxResponse : ApiResponse<ItemOpenBoxRequest, ItemOpenBoxResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public ItemUpdatedItem[] updated_items = [];
}

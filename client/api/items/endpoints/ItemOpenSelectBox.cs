/*
 * Opens boxes whose content the player picks, so the request names both the box and the selected
 * item.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemOpenSelectBoxRequest : ApiRequest<ItemOpenSelectBoxRequest, ItemOpenSelectBoxResponse>
{
    public int box_item_id;
    /// <summary>
    /// One quantity and one selection cover the whole call.
    /// </summary>
    public int quantity;
    public int select_item_id;

    public override string GetPath => "/api/item/open_select_box";
}

public sealed partial class ItemOpenSelectBoxResponse : ApiResponse<ItemOpenSelectBoxRequest, ItemOpenSelectBoxResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public ItemUpdatedItem[] updated_items = [];
}

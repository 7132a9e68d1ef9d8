/*
 * Disposes of a quantity of one item; the stock that remains is read from the reply's item
 * changes.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemDisposeRequest : ApiRequest<ItemDisposeRequest, ItemDisposeResponse>
{
    public int item_id;
    public int quantity;

    public override string GetPath => "/api/item/dispose";
}

public sealed partial class ItemDisposeResponse : ApiResponse<ItemDisposeRequest, ItemDisposeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemUpdatedItem[] updated_items = [];
}

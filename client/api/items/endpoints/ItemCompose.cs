/*
 * Composes a quantity of an item named by composing_item_id; the resulting stock changes arrive as
 * before and after amounts.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemComposeRequest : ApiRequest<ItemComposeRequest, ItemComposeResponse>
{
    public int composing_item_id;
    public int quantity;

    public override string GetPath => "/api/item/compose";
}

public sealed partial class ItemComposeResponse : ApiResponse<ItemComposeRequest, ItemComposeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemUpdatedItem[] updated_items = [];
}

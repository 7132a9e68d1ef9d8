/*
 * Sends an item's type, id and quantity, plus a delete_id, to /api/debug/item/give; the answer
 * adds no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugItemGiveRequest : ApiRequest<DebugItemGiveRequest, DebugItemGiveResponse>
{
    public int delete_id;
    public int id;
    public int quantity;
    public int type;

    public override string GetPath => "/api/debug/item/give";
}

public sealed partial class DebugItemGiveResponse : ApiResponse<DebugItemGiveRequest, DebugItemGiveResponse>;

/*
 * Sends an item's type, id and quantity to /api/stress/item/give; unlike DebugItemGiveRequest, it
 * has no delete_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressItemGiveRequest : ApiRequest<StressItemGiveRequest, StressItemGiveResponse>
{
    public int id;
    public int quantity;
    public int type;

    public override string GetPath => "/api/stress/item/give";
}

public sealed partial class StressItemGiveResponse : ApiResponse<StressItemGiveRequest, StressItemGiveResponse>;

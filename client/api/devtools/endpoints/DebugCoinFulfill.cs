/*
 * Sends product ids to /api/debug/coin/fulfill and receives coin balances with succeeded and
 * duplicated orders. OnFinishResponse publishes these as a PurchaseFinishedMessage.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugCoinFulfillRequest : ApiRequest<DebugCoinFulfillRequest, DebugCoinFulfillResponse>
{
    public string[] product_ids = [];

    public override string GetPath => "/api/debug/coin/fulfill";
}

public sealed partial class DebugCoinFulfillResponse : ApiResponse<DebugCoinFulfillRequest, DebugCoinFulfillResponse>
{
    /// <summary>
    /// OnFinishResponse passes the six balances to Coins by position, oshi before hime and paid,
    /// free, common within each.
    /// </summary>
    public int current_common_hime;
    public int current_common_oshi;
    public int current_free_hime;
    public int current_free_oshi;
    public int current_paid_hime;
    public int current_paid_oshi;
    public DebugCoinFulfillResponseDuplicatedOrders[] duplicated_orders = [];
    public DebugCoinFulfillResponseSucceededOrders[] succeeded_orders = [];
}

/*
 * Sends product ids to /api/stress/coin/fulfill and receives coin balances with succeeded and
 * duplicated orders. The fields match DebugCoinFulfillResponse, but the order types are separate
 * classes, so the two sets cannot be mixed.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressCoinFulfillRequest : ApiRequest<StressCoinFulfillRequest, StressCoinFulfillResponse>
{
    public string[] product_ids = [];

    public override string GetPath => "/api/stress/coin/fulfill";
}

public sealed partial class StressCoinFulfillResponse : ApiResponse<StressCoinFulfillRequest, StressCoinFulfillResponse>
{
    public int current_common_hime;
    public int current_common_oshi;
    public int current_free_hime;
    public int current_free_oshi;
    public int current_paid_hime;
    public int current_paid_oshi;
    public StressCoinFulfillResponseDuplicatedOrders[] duplicated_orders = [];
    public StressCoinFulfillResponseSucceededOrders[] succeeded_orders = [];
}

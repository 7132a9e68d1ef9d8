/*
 * Holds one duplicated order and its coin quantities, which OnFinishResponse marks true in its
 * FulfillmentItem.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugCoinFulfillResponseDuplicatedOrders
{
    public int common_hime;
    public int common_oshi;
    public int free_hime;
    public int free_oshi;
    public string order_id = "";
    public int paid_hime;
    public int paid_oshi;
    public string product_id = "";
}

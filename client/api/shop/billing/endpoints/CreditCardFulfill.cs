/*
 * Asks for credit card orders to be credited, and returns balances and orders as the store
 * versions do. A receipt here is just an order id, with no price, currency or signature.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class CreditCardFulfillRequest : ApiRequest<CreditCardFulfillRequest, CreditCardFulfillResponse>
{
    public string device_id = "";
    public Receipts[] receipts = [];

    public override string GetPath => "/pas/gmopgcreditcard/v1/fulfill";

    public sealed partial class Receipts
    {
        public string order_id = "";
    }
}

public sealed partial class CreditCardFulfillResponse : ApiResponse<CreditCardFulfillRequest, CreditCardFulfillResponse>
{
    public CoinInfo[] current_coins = [];
    public OrderInfo[] succeeded_orders = [];
    public OrderInfo[] duplicated_orders = [];
}

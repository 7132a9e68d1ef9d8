/*
 * Reports App Store purchases for crediting, and gets the balances with the succeeded and
 * duplicated orders. One receipt_data serves the whole request, while each entry in receipts adds
 * a transaction id with its price and currency.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class AppStoreFulfillRequest : ApiRequest<AppStoreFulfillRequest, AppStoreFulfillResponse>
{
    public string device_id = "";
    public Receipts receipt = new();

    public override string GetPath => "/pas/appstore/v2/fulfill";

    public sealed partial class Receipts
    {
        public Receipt[] receipts = [];
        public string receipt_data = "";
    }

    public sealed partial class Receipt
    {
        public string currency = "";
        public double price;
        public string transaction_id = "";
    }
}

public sealed partial class AppStoreFulfillResponse : ApiResponse<AppStoreFulfillRequest, AppStoreFulfillResponse>
{
    public CoinInfo[] current_coins = [];
    public OrderInfo[] succeeded_orders = [];
    public OrderInfo[] duplicated_orders = [];
}

/*
 * Reports Google Play purchases for crediting, and gets the balances with the succeeded and
 * duplicated orders. Each receipt carries its own signed data and signature, unlike the App Store
 * request with its single receipt_data.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class GooglePlayFulfillRequest : ApiRequest<GooglePlayFulfillRequest, GooglePlayFulfillResponse>
{
    public string device_id = "";
    public Receipt[] receipts = [];

    public override string GetPath => "/pas/googleplay/v2/fulfill";

    public sealed partial class Receipt
    {
        public string currency = "";
        public double price;
        public string signature = "";
        public string signed_data = "";
    }
}

public sealed partial class GooglePlayFulfillResponse : ApiResponse<GooglePlayFulfillRequest, GooglePlayFulfillResponse>
{
    public CoinInfo[] current_coins = [];
    public OrderInfo[] succeeded_orders = [];
    public OrderInfo[] duplicated_orders = [];
}

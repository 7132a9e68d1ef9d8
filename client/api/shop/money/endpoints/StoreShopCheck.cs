/*
 * Asks whether a product of the store shop may be bought. Unlike the credit card check, the
 * request also states a price and a currency, which ProductInfo carries too.
 */
namespace Korvane.Network.Apis;

public sealed partial class StoreShopCheckRequest : ApiRequest<StoreShopCheckRequest, StoreShopCheckResponse>
{
    public string currency = "";
    public double price;
    public string product_id = "";

    public override string GetPath => "/api/store_shop/check";
}

public sealed partial class StoreShopCheckResponse : ApiResponse<StoreShopCheckRequest, StoreShopCheckResponse>
{
    public BankChargeLimit charge_limit = new();
    public string product_id = "";
}

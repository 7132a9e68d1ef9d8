/*
 * Asks whether a product may be bought by credit card; the answer names the product and its charge
 * limit, which callers can read through IChargeCheckResponse.
 */
namespace Korvane.Network.Apis;

public sealed partial class CreditCardShopCheckRequest : ApiRequest<CreditCardShopCheckRequest, CreditCardShopCheckResponse>
{
    public string product_id = "";

    public override string GetPath => "/api/credit_card_shop/check";
}

public sealed partial class CreditCardShopCheckResponse : ApiResponse<CreditCardShopCheckRequest, CreditCardShopCheckResponse>
{
    public BankChargeLimit charge_limit = new();
    public string product_id = "";
}

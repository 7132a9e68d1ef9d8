/*
 * Fetches the credit card shop's menus, together with the time at which the purchase limit resets,
 * kept as a raw string.
 */
namespace Korvane.Network.Apis;

public sealed partial class CreditCardShopListRequest : ApiRequest<CreditCardShopListRequest, CreditCardShopListResponse>
{
    public override string GetPath => "/api/credit_card_shop/list";
}

public sealed partial class CreditCardShopListResponse : ApiResponse<CreditCardShopListRequest, CreditCardShopListResponse>
{
    public CreditCardShopMenu[] menus = [];
    public string purchase_limit_reset_at = "";
}

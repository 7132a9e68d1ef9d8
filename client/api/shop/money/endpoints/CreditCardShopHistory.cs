/*
 * Fetches the purchases made in the credit card shop as a list; the request has no parameters of
 * its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class CreditCardShopHistoryRequest : ApiRequest<CreditCardShopHistoryRequest, CreditCardShopHistoryResponse>
{
    public override string GetPath => "/api/credit_card_shop/history";
}

public sealed partial class CreditCardShopHistoryResponse : ApiResponse<CreditCardShopHistoryRequest, CreditCardShopHistoryResponse>
{
    public CreditCardShopHistory[] histories = [];
}

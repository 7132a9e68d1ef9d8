/*
 * Starts a credit card purchase of one product and returns a token for it. The request also names
 * a callback for success, one for failure, and the language.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class CreditCardPurchaseStartRequest : ApiRequest<CreditCardPurchaseStartRequest, CreditCardPurchaseStartResponse>
{
    public string product_id = "";
    public string on_success_callback = "";
    public string on_failure_callback = "";
    public string language = "";

    public override string GetPath => "/pas/gmopgcreditcard/v1/purchase/start";
}

public sealed partial class CreditCardPurchaseStartResponse : ApiResponse<CreditCardPurchaseStartRequest, CreditCardPurchaseStartResponse>
{
    public string purchase_token = "";
}

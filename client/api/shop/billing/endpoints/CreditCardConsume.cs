/*
 * Tells the payment service that one credit card order is consumed. The reply type adds no fields
 * of its own.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class CreditCardConsumeRequest : ApiRequest<CreditCardConsumeRequest, CreditCardConsumeResponse>
{
    public string order_id = "";

    public override string GetPath => "/pas/gmopgcreditcard/v1/consume";
}

public sealed partial class CreditCardConsumeResponse : ApiResponse<CreditCardConsumeRequest, CreditCardConsumeResponse>;

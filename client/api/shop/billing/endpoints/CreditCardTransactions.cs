/*
 * Lists the player's credit card transactions by order id alone, the same kind of value that the
 * fulfil and consume requests take.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class CreditCardTransactionsRequest : ApiRequest<CreditCardTransactionsRequest, CreditCardTransactionsResponse>
{
    public override string GetPath => "/pas/gmopgcreditcard/v1/transactions";
}

public sealed partial class CreditCardTransactionsResponse : ApiResponse<CreditCardTransactionsRequest, CreditCardTransactionsResponse>
{
    public Transaction[] transactions = [];

    public sealed partial class Transaction
    {
        public string order_id = "";
    }
}

/*
 * Lists the products that can be bought by credit card.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class CreditCardProductsRequest : ApiRequest<CreditCardProductsRequest, CreditCardProductsResponse>
{
    public override string GetPath => "/pas/gmopgcreditcard/v1/products";
}

public sealed partial class CreditCardProductsResponse : ApiResponse<CreditCardProductsRequest, CreditCardProductsResponse>
{
    public CreditCardProductInfo[] products = [];

    public sealed partial class CreditCardProductInfo
    {
        public int id;
        /// <summary>
        /// A float, while the store receipts send price as a double. Widening keeps the rounding:
        /// 0.1f does not equal 0.1 as a double, so avoid exact comparison.
        /// </summary>
        public float price;
        public string currency = "";
        public string product_id = "";
        public string description = "";
        public string name = "";
        public string store_platform = "";
    }
}

/*
 * Fetches the ids of the products on sale for money; the finishing step stores a new
 * PlatformProductsEntity built from them.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChargeProductsRequest : ApiRequest<ChargeProductsRequest, ChargeProductsResponse>
{
    public override string GetPath => "/api/charge/products";
}

public sealed partial class ChargeProductsResponse : ApiResponse<ChargeProductsRequest, ChargeProductsResponse>
{
    public string[] product_ids = [];
}

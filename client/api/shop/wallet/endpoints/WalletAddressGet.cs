/*
 * Fetches a wallet address; the request has no fields of its own, and address starts as an empty
 * string rather than null.
 */
namespace Korvane.Network.Apis;

public sealed partial class WalletAddressGetRequest : ApiRequest<WalletAddressGetRequest, WalletAddressGetResponse>
{
    public override string GetPath => "/api/wallet/address/get";
}

public sealed partial class WalletAddressGetResponse : ApiResponse<WalletAddressGetRequest, WalletAddressGetResponse>
{
    public string address = "";
}

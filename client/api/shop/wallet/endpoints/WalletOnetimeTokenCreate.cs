/*
 * Requests a one-time token for the wallet with a request that has no fields of its own; the token
 * comes back as a string.
 */
namespace Korvane.Network.Apis;

public sealed partial class WalletOnetimeTokenCreateRequest : ApiRequest<WalletOnetimeTokenCreateRequest, WalletOnetimeTokenCreateResponse>
{
    public override string GetPath => "/api/wallet/onetime_token/create";
}

public sealed partial class WalletOnetimeTokenCreateResponse
    : ApiResponse<WalletOnetimeTokenCreateRequest, WalletOnetimeTokenCreateResponse>
{
    public string onetime_token = "";
}

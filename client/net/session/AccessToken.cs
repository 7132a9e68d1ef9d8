/*
 * Trades the device's secret key and id for an access token, which NorsaSession keeps once the
 * response is there.
 */
namespace Thandry.Services.Network;

public sealed class AccessTokenRequest(string secretKey, string deviceId) : ApiRequest<AccessTokenRequest, AccessTokenResponse>
{
    public string secret_key = secretKey;
    public string device_id = deviceId;

    public override string GetPath => "/das/access_token";
}

public sealed class AccessTokenResponse : ApiResponse<AccessTokenRequest, AccessTokenResponse>
{
    public string access_token = "";
    public int expires_in;
}

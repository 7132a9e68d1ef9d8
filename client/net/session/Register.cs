/*
 * Sends the secret key to obtain a device id; NorsaSession counts an empty id as a failed
 * registration.
 */
namespace Thandry.Services.Network;

public sealed class RegisterRequest(string secretKey) : ApiRequest<RegisterRequest, RegisterResponse>
{
    public string secret_key = secretKey;

    public override string GetPath => "/das/register";
}

public sealed class RegisterResponse : ApiResponse<RegisterRequest, RegisterResponse>
{
    public string device_id = "";
}

/*
 * Registers devices and exchanges a device id and its secret key for an access token. Register
 * comes first, since AccessToken accepts only ids that the device registry holds. An empty secret
 * key is refused at registration.
 */
namespace Korvane.Services;

static class DeviceHandlers
{
    [Anonymous]
    public static RegisterResponse Register(RegisterRequest request, Call call) => request.secret_key.Length > 0
        ? new() { device_id = call.Devices.Register(request.secret_key) }
        : throw new Refusal(ErrorCodes.DeviceRevoked, "A device needs a secret key.");

    [Anonymous]
    public static AccessTokenResponse AccessToken(AccessTokenRequest request, Call call)
    {
        // Tested before the key so that an unknown id gets its own error code; a known id with the
        // wrong key gets DeviceRevoked.
        if (!call.Devices.SecretDigests.ContainsKey(request.device_id))
            throw new Refusal(ErrorCodes.UnknownDevice);
        if (!call.Devices.Knows(request.device_id, request.secret_key))
            throw new Refusal(ErrorCodes.DeviceRevoked, "The device is not registered with this key.");
        return new()
        {
            access_token = call.Devices.IssueToken(request.device_id, call.Now),
            expires_in = (int)DeviceRegistry.TokenLifetime.TotalSeconds,
        };
    }

    public static AccessTokenVerifyResponse Verify(AccessTokenVerifyRequest request, Call call) => new();
}

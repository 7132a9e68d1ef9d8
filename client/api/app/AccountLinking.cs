/*
 * Fills the requests that link an account or a device from the player's short id and the device's
 * stored credentials, and takes over the new identity once a device has been added.
 */
namespace Korvane.Network.Apis;

public partial class IdpwRegisterRequest
{
    /// <summary>
    /// Declaring the other constructor removes the implicit one, so it is spelled out for callers
    /// that pass nothing.
    /// </summary>
    public IdpwRegisterRequest() { }

    public IdpwRegisterRequest(string secret) => (user_id, user_secret) = (PlayerEntity.PlayerShortId, secret);
}

public partial class IdpwConnectRequest
{
    public IdpwConnectRequest() { }

    public IdpwConnectRequest(string secret)
    {
        // A device id or key that is not there is sent as empty text, not as null.
        device_id = AppService.GetDeviceId() ?? "";
        secret_key = AppService.GetSecretKey() ?? "";
        connect_info = new() { user_id = PlayerEntity.PlayerShortId, user_secret = secret };
    }
}

public partial class IdpwConnectListRequest
{
    public static IdpwConnectListRequest ForThisDevice() =>
        new() { device_id = AppService.GetDeviceId() ?? "", secret_key = AppService.GetSecretKey() ?? "" };
}

public partial class IdpwAddDeviceRequest
{
    public IdpwAddDeviceRequest() { }

    public IdpwAddDeviceRequest(string id, string secret)
    {
        // Here the id is the caller's, not PlayerShortId as in the requests above.
        secret_key = AppService.GetSecretKey() ?? "";
        connect_info = new() { user_id = id, user_secret = secret };
    }
}

public partial class IdpwAddDeviceResponse
{
    /// <summary>The device now belongs to the linked player, whose short id it learns at the next sign-in.</summary>
    public override void OnFinishResponse()
    {
        // The old short id is cleared along with the change, so that it is not paired with the new
        // player id.
        AppService.SetRegisterDeviceId(device_id);
        PlayerEntity.PlayerId = player_id;
        PlayerEntity.PlayerShortId = "";
    }
}

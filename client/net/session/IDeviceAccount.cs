namespace Thandry.Services.Network;

/// <summary>The credentials of this device for the server environment in use.</summary>
public interface IDeviceAccount
{
    /// <summary>Null until the device has registered.</summary>
    string? GetDeviceId();

    /// <summary>A new random one if none is stored.</summary>
    string? GetSecretKey();

    /// <summary>Stores the id together with the secret key.</summary>
    void SetRegisterDeviceId(string deviceId);
}

using System.Security.Cryptography;

namespace Pellox.AppConfigurations;

/// <summary>The credentials of one environment. A new secret key is written only once the server has given an id for it.</summary>
public sealed class NorsaAccountManager : IDeviceAccount
{
    readonly string envName;
    string? secretKey;
    string? deviceId;

    public NorsaAccountManager(string envName)
    {
        this.envName = envName;
        IsDamaged = !AuthKeys.Get(out secretKey, out deviceId, envName);
    }

    public bool IsDamaged { get; private set; }

    public string? GetDeviceId() => deviceId;

    public string GetSecretKey() => secretKey ??= new Guid(RandomNumberGenerator.GetBytes(16)).ToString();

    public void SetRegisterDeviceId(string deviceId)
    {
        AuthKeys.Set(GetSecretKey(), deviceId, envName);
        this.deviceId = deviceId;
    }

    public void Remove()
    {
        AuthKeys.Delete(envName);
        (secretKey, deviceId, IsDamaged) = (null, null, false);
    }
}

namespace Pellox.AppConfigurations;

/// <summary>This device's credentials for the server in use. There are none until the session has been given an account.</summary>
public static class AppService
{
    static IDeviceAccount? Account => ComponentLocator.GetOrNull<NorsaSession>()?.Account;

    public static string? GetDeviceId() => Account?.GetDeviceId();

    public static string? GetSecretKey() => Account?.GetSecretKey();

    public static void SetRegisterDeviceId(string deviceId) => Account?.SetRegisterDeviceId(deviceId);
}

namespace Pellox.AppConfigurations;

/// <summary>This device's credentials for the server in use. There are none until an environment has been chosen.</summary>
public static class AppService
{
    /// <summary>Credentials are stored, but cannot be read. Registering anew would lose the account.</summary>
    public static bool HasDamagedKeys => Account is NorsaAccountManager { IsDamaged: true };

    static IDeviceAccount? Account => ComponentLocator.GetOrNull<NorsaSession>()?.Account;

    /// <summary>Makes it the current environment, with the credentials and the language that are stored for it.</summary>
    public static void Initialize(Environment environment)
    {
        Environment.Current = environment;
        ComponentLocator.Get<NorsaSession>().Account = new NorsaAccountManager(environment.Name);
        Locale.Initialize(environment.ShortName);
    }

    public static string? GetDeviceId() => Account?.GetDeviceId();

    public static string? GetSecretKey() => Account?.GetSecretKey();

    public static void SetRegisterDeviceId(string deviceId) => Account?.SetRegisterDeviceId(deviceId);

    /// <summary>The next session registers as a new device.</summary>
    public static void DeleteKeys() => (Account as NorsaAccountManager)?.Remove();
}

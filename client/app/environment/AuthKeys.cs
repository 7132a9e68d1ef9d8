/*
 * Stores a secret key and a device id per environment, each in a file with a spare copy. Reading
 * tells "nothing stored" from "stored but unreadable", and the order of writing and deleting keeps
 * an interruption from looking like damage.
 */
using System.Text;

namespace Pellox.AppConfigurations;

/// <summary>The two credential files of each environment, enciphered with the installation's own key.</summary>
public static class AuthKeys
{
    const string SecretKeyFile = "secretKey";
    const string DeviceIdFile = "deviceId";

    /// <summary>What is not stored is null. False if a file cannot be read, or the id has lost its key.</summary>
    public static bool Get(out string? secretKey, out string? deviceId, string envName) =>
        TryRead(GetPath(SecretKeyFile, envName), out secretKey) & TryRead(GetPath(DeviceIdFile, envName), out deviceId)
        && (deviceId is null || secretKey is not null);

    public static void Set(string secretKey, string deviceId, string envName)
    {
        // The key goes first. If a first registration is cut short here, a key without an id is
        // left, which Get accepts; an id without a key would count as damaged.
        Write(GetPath(SecretKeyFile, envName), secretKey);
        Write(GetPath(DeviceIdFile, envName), deviceId);
    }

    public static void Delete(string envName)
    {
        // Spares go first, or a deleted file could be read back from its spare. The id goes before
        // the key for the same reason as in Set.
        var paths = new[] { GetPath(DeviceIdFile, envName), GetPath(SecretKeyFile, envName) };
        foreach (var path in paths.Select(SafeFile.SpareOf).Concat(paths).Where(File.Exists))
            File.Delete(path);
    }

    public static string GetPath(string fileName, string envName) =>
        DataFolder.PathOf("auth", Cryption.CalculateSHA1($"{fileName}_{envName}"));

    static void Write(string path, string text) => SafeFile.WriteWithSpare(path, InstallationKey.Protect(Encoding.UTF8.GetBytes(text)));

    static bool TryRead(string path, out string? text)
    {
        text = null;
        try
        {
            text = SafeFile.ReadEither(path,
                stored => InstallationKey.Unprotect(stored) is { } plain ? Encoding.UTF8.GetString(plain) : null);
            // Null is a good answer only if neither the file nor its spare exists.
            return text is not null || !File.Exists(path) && !File.Exists(SafeFile.SpareOf(path));
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            return false;
        }
    }
}

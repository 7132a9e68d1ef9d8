namespace Korvane.Content;

/// <summary>Costly products by their key, in the user's cache folder. It can be deleted at any time between builds.</summary>
static class ProductCache
{
    static readonly string Folder = Path.Combine(UserCache(), "korvane", "content");

    public static byte[] GetOrMake(string key, Func<byte[]> make)
    {
        var path = Path.Combine(Folder, key[..2], key);
        if (!File.Exists(path))
        {
            // Another builder may be making the same thing; waiting for it is cheaper than making it too.
            using var turn = FileLock.Take(path + ".lock");
            if (!File.Exists(path))
                Work.Replace(path, make());
        }
        return File.ReadAllBytes(path);
    }

    static string UserCache()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return OperatingSystem.IsWindows() ? Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData)
            : OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches")
            : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is [_, ..] chosen ? chosen
            : Path.Combine(home, ".cache");
    }
}

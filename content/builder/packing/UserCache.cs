namespace Korvane.Content;

/// <summary>Where all checkouts of the machine keep what they share.</summary>
public static class UserCache
{
    public static string Folder { get; } = FindFolder();

    static string FindFolder()
    {
        // Windows keeps caches beside saved games and sees no case in names: as "korvane" it would be the game's own folder.
        if (OperatingSystem.IsWindows())
            return Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "korvane-cache");
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        var caches = OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches")
            : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is [_, ..] chosen ? chosen
            : Path.Combine(home, ".cache");
        return Path.Combine(caches, "korvane");
    }
}

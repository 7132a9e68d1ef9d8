namespace Korvane.Content;

/// <summary>Where all checkouts of the machine keep what they share.</summary>
public static class UserCache
{
    public static string Folder { get; } = Path.Combine(FindRoot(), "korvane");

    static string FindRoot()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return OperatingSystem.IsWindows() ? Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData)
            : OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches")
            : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is [_, ..] chosen ? chosen
            : Path.Combine(home, ".cache");
    }
}

namespace Pellox.Outside;

/// <summary>What the desktop stand-ins have in common.</summary>
public static class StandIn
{
    /// <summary>Where they leave what a real service would be sent.</summary>
    public static string Folder => DataFolder.PathOf("outside");

    /// <summary>Their windows belong to no scene and stand on no stack, like those of another program.</summary>
    internal static T Open<T>(string? template = null) where T : Component
    {
        var window = BuiltIn.Load<Template>(template ?? typeof(T).Name)!.Instantiate<T>();
        window.Node.SurviveSceneLoads();
        return window;
    }

    /// <summary>Made up at the first use, and the same ever after.</summary>
    internal static string Identifier(string settingsKey)
    {
        if (!Settings.HasKey(settingsKey))
            Settings.SetString(settingsKey, Guid.NewGuid().ToString("N"));
        return Settings.GetString(settingsKey);
    }

    /// <summary>A full disk is no reason to disturb the game.</summary>
    internal static void Write(string path, Action<string> write)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            write(path);
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Log.Warning($"{path} could not be written: {exception.Message}");
        }
    }
}

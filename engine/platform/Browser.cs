namespace Korvane.Engine;

/// <summary>Hands links to the user's browser or mail program.</summary>
public static class Browser
{
    /// <summary>Set by the window, so that nothing opens while the game runs headless.</summary>
    public static Action<Uri>? Launcher { get; set; }

    /// <summary>Links come from servers and data, so only absolute http, https and mailto addresses are followed.</summary>
    public static bool OpenUrl(string? url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https" or "mailto"))
        {
            Log.Warning($"\"{url}\" is no web or mail address and is not opened.");
            return false;
        }
        Guard.Run(Launcher, address, nameof(Browser));
        return true;
    }
}

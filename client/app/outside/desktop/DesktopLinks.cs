namespace Pellox.Outside;

/// <summary>Links come from the command line, or from the gallery.</summary>
public sealed class DesktopLinks(string launchUrl = "") : ILinkService
{
    public event Action<string>? Received;

    public string LaunchUrl => launchUrl;

    public void Open(string url) => Received?.Invoke(url);
}

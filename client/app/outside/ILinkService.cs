namespace Pellox.Outside;

/// <summary>Hands over the links that the player opens with the game.</summary>
public interface ILinkService
{
    event Action<string>? Received;

    /// <summary>The link that started the program, or "".</summary>
    string LaunchUrl { get; }
}

namespace Pellox.Outside;

/// <param name="Text">What the player is shown; a silent message has none.</param>
public sealed record PushMessage(string? Text, IReadOnlyDictionary<string, string>? Data);

/// <summary>Carries the server's messages to this device.</summary>
public interface IPushService
{
    /// <summary>Raised on the main thread.</summary>
    event Action<PushMessage>? Received;

    /// <summary>The address of this device. It fails if the service is not available.</summary>
    Job<string> RequestToken();
}

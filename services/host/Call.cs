namespace Korvane.Services;

/// <summary>
/// What a handler knows besides its request record. Handlers run one at a time, each as a transaction over what is saved.
/// </summary>
public sealed class Call
{
    /// <summary>The player's saved game: change it freely.</summary>
    public required SavedGame Game { get; init; }

    public required DeviceRegistry Devices { get; init; }

    /// <summary>The server's time, the same throughout the call. Never ask the client's clock.</summary>
    public required DateTimeOffset Now { get; init; }

    /// <summary>The holder of the access token; empty on an <see cref="AnonymousAttribute"/> route.</summary>
    public required string DeviceId { get; init; }

    /// <summary>0 until the client has chosen a world.</summary>
    public required int WorldId { get; init; }

    public required LocalServices Services { get; init; }
}

namespace Pellox.Outside;

/// <summary>The network that shows video advertisements. Its events come on the main thread.</summary>
public interface IVideoService
{
    /// <summary>The video was watched. This may come after <see cref="Closed"/>.</summary>
    event Action? Rewarded;

    event Action? Closed;

    /// <summary>Comes with the reason, in place of <see cref="Closed"/>.</summary>
    event Action<string>? Failed;

    bool IsVideoAvailable { get; }

    Job Initialize(string appKey);
    void SetPaused(bool isPaused);

    /// <summary>False if the network refuses the id.</summary>
    bool SetUserId(string userId);

    /// <param name="serverParameters">What the network passes on to the game server with its confirmation.</param>
    void Show(IReadOnlyDictionary<string, string> serverParameters);

    void LaunchTestSuite();
}

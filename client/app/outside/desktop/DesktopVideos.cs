namespace Pellox.Outside;

/// <summary>A network with a single advertisement, the one of the <see cref="VideoWindow"/>.</summary>
public sealed class DesktopVideos : IVideoService
{
    const float LateSeconds = 0.5f;
    const float TooLateSeconds = 2;

    public event Action? Rewarded;
    public event Action? Closed;
    public event Action<string>? Failed;

    public bool IsVideoAvailable { get; set; } = true;

    public Job Initialize(string appKey) => Job.Completed(appKey);

    /// <summary>
    /// Does nothing when no video is open.
    /// </summary>
    public void SetPaused(bool isPaused) => ComponentLocator.GetOrNull<VideoWindow>()?.Enabled = !isPaused;

    public bool SetUserId(string userId) => userId is not "";

    public void Show(IReadOnlyDictionary<string, string> serverParameters) => StandIn.Open<VideoWindow>().Ended += Report;

    public void LaunchTestSuite() => StandIn.Open<VideoWindow>();

    void Report(VideoEnding ending)
    {
        // ClosedEarly has no case of its own: it falls through to Closed without a reward.
        switch (ending)
        {
            case VideoEnding.Broken:
                Failed?.Invoke("The video broke off.");
                return;
            case VideoEnding.Watched:
                Rewarded?.Invoke();
                break;
            // Closed is raised at once below, and Rewarded follows 0.5 or 2 seconds after it, so
            // listeners meet a reward that comes after the closing.
            case VideoEnding.RewardLate or VideoEnding.RewardTooLate:
                Timers.After(ending == VideoEnding.RewardLate ? LateSeconds : TooLateSeconds, () => Rewarded?.Invoke(), Clock.Unscaled);
                break;
        }
        Closed?.Invoke();
    }
}

namespace Pellox.Timelines;

/// <summary>Lets its timeline be brought into step with the music. Playback alone never does that.</summary>
public sealed class BgmSyncClip : Clip
{
    /// <summary>The seconds by which the two may differ.</summary>
    public float SyncDiffTime { get; set; } = 0.05f;

    public void SyncIfNeeded()
    {
        var bgmTime = ComponentLocator.GetOrNull<SoundManager>()?.GetBGMSequencePositionTime() / 1000.0;
        if (bgmTime is >= 0 and { } seconds && Math.Abs(Timeline.Time - seconds) > SyncDiffTime)
            Timeline.Time = seconds;
    }
}

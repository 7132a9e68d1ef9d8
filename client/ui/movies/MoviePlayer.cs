namespace Pellox.Common;

/// <summary>A movie that knows its times and can be wound to any place.</summary>
public sealed class MoviePlayer : MoviePlayerBase
{
    /// <summary>Zero until the movie has been prepared.</summary>
    public TimeSpan TotalTime => TimeSpan.FromSeconds(Player.TotalSeconds);

    public TimeSpan CurrentTime => TotalTime * Player.FrameNumber / Math.Max(1, Player.TotalFrames);

    /// <param name="share">Of the whole movie, from 0 to 1.</param>
    public void PlayForSeek(float share, bool isPause)
    {
        PlayFrom(Math.Max(0, Math.Min(Player.TotalFrames - 1, (int)(Player.TotalFrames * share))));
        PauseOrResume(isPause);
    }

    public void StopForSeek() => PauseOrResume(true);
}

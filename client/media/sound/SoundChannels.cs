/*
 * Holds a fixed number of players on one bus and addresses them by channel number. Play picks a
 * channel and starts a cue there, while Stop, Pause and Resume reach their players through Chosen.
 * A delayed cue is started paused, and a timer kept in delays under the same index resumes it.
 */
namespace Pellox.Sound;

/// <summary>The players of one category.</summary>
sealed class SoundChannels(SoundBus bus, int count)
{
    const float ResumeFadeSeconds = .5f;

    readonly IDisposable?[] delays = new IDisposable?[count];

    public SoundPlayer[] Players { get; } = [.. Enumerable.Range(0, count).Select(_ => new SoundPlayer(bus))];

    public bool Has(int channel) => channel >= 0 && channel < count;

    public bool IsPlaying(int channel) => Has(channel) && Players[channel].IsBusy;

    /// <summary>The first idle channel for a negative number, and the last one for a number that is too high.</summary>
    public int Pick(int channel) => channel < 0 ? Array.FindIndex(Players, static player => !player.IsBusy) : Math.Min(channel, count - 1);

    /// <summary>
    /// CueSheetCache asks this before it drops a sheet for idleness or for room, so that a cue
    /// still heard keeps its sheet.
    /// </summary>
    public bool IsSounding(CueSheet sheet)
    {
        foreach (var player in Players)
        {
            if (player.IsBusy && sheet.Holds(player.Cue))
                return true;
        }
        return false;
    }

    public int Play(Cue cue, int channel, float delay, bool isLoop = false, float startTime = 0)
    {
        // With 16 channels, 20 becomes 15 and takes over that player even if it is busy. Only a
        // negative number can end in -1, when no player is idle.
        channel = Pick(channel);
        if (channel < 0)
            return -1;
        var player = Players[channel];
        player.Loops = isLoop;
        player.Play(cue, startTime, isPaused: delay > 0);
        // The old timer must go, or it would resume the new cue before its own delay is over.
        delays[channel]?.Dispose();
        delays[channel] = delay > 0 ? ResumeAfter(delay, player) : null;
        return channel;
    }

    public void Stop(int channel, float seconds)
    {
        // A number below -1 is raised to -1 and stops all players, whereas Pause and Resume find
        // none for it.
        foreach (var player in Chosen(Math.Max(channel, -1)))
            player.Stop(seconds);
    }

    public void Pause(int channel)
    {
        foreach (var player in Chosen(channel))
            player.Pause();
    }

    public void Resume(int channel)
    {
        foreach (var player in Chosen(channel))
            player.Resume(ResumeFadeSeconds);
    }

    public void SetVolume(float volume)
    {
        foreach (var player in Players)
            player.Volume = volume;
    }

    // Apart, since a method that captures makes garbage even when it does not come so far.
    static IDisposable ResumeAfter(float seconds, SoundPlayer player) => Timers.After(seconds, () => player.Resume());

    ReadOnlySpan<SoundPlayer> Chosen(int channel) => channel == -1 ? Players : Has(channel) ? Players.AsSpan(channel, 1) : [];
}

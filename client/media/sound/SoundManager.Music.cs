/*
 * Plays music on the one channel there is and decides what follows it. bgmPlayInfo holds the
 * request that was started last, afterInterlude the music that an interlude has pushed aside.
 * Requests pass through PlayBGM, which sets both fields anew. OnUpdate calls UpdateBgmRepeat to
 * restart a repeating piece at its end time, and PlayWhatFollows to start the next one once the
 * player is idle.
 */
namespace Pellox.Sound;

public sealed partial class SoundManager
{
    const float BgmRepeatFadeOutTime = .3f;

    readonly RoutineSlot bgmRepeat = new();
    readonly RoutineSlot bgmBlend = new();
    BgmPlayInfo? bgmPlayInfo;
    BgmPlayInfo? afterInterlude;

    public Action? RepeatedBgmAction { get; set; }

    SoundPlayer BgmPlayer => bgm.Players[0];

    /// <summary>Fades from what plays to the new cue. The cue that plays already is left alone, and the answer is then -1.</summary>
    public int PlayBGM(BgmPlayInfo info)
    {
        var key = ToKey(info.File);
        if (bgmCueSheets.Load(key)?.Find(info.Index) is not { } cue)
            return Refuse($"BGM:{key}は存在しません。");
        var channel = info.Channel == -1 ? bgm.Pick(-1) : info.Channel;
        // During an interlude the request is compared with the music that waits, so asking for
        // that music lets the interlude finish first. A repeating request skips the comparison,
        // since Repeat asks for the same cue again. Channel -1 also ends here while the only
        // player is busy.
        if (!bgm.Has(channel)
            || !info.IsRepeat && (afterInterlude ?? bgmPlayInfo) is { } now && (now.File, now.Index) == (info.File, info.Index))
            return -1;

        // A repeat still waiting would start the old piece over the new one, and a running blend
        // would overwrite the 0 set below.
        bgmRepeat.Stop();
        bgmBlend.Stop();
        (bgmPlayInfo, afterInterlude) = (info with { Channel = channel }, null);
        (BgmPlayer.FadeInSeconds, BgmPlayer.FadeOutSeconds, BgmPlayer.Blend) = (info.FadeInTime, info.FadeOutTime, 0);
        return bgm.Play(cue, channel, info.Delay, startTime: info.StartTime);
    }

    /// <summary>A short piece, after which the music goes on where it was. Whatever is asked for meanwhile comes first.</summary>
    public void PlayInterlude(BgmPlayInfo info)
    {
        // This is read before PlayBGM clears both fields and starts another cue. A second
        // interlude keeps the music that waits already, not the first interlude. Music left at
        // 42500 milliseconds goes on from 42.5 seconds.
        var interrupted = afterInterlude ?? (bgmPlayInfo is { } playing
            ? playing with { StartTime = Math.Max(0, BgmPlayer.Position) / 1000f }
            : null);
        if (PlayBGM(info) >= 0)
            afterInterlude = interrupted;
    }

    /// <summary>Blends the layers of the cue that plays, from the first (0) to the second (1).</summary>
    public void PlayBGMCrossFade(float duration, float target, int channel = 0)
    {
        if (bgm.Has(channel))
            bgmBlend.Start(this, BGMCrossFade(duration, target));
    }

    public SoundManager StopBGM(int channel = -1, float time = 0)
    {
        if (channel >= MaxBgm)
            return this;
        bgmRepeat.Stop();
        (bgmPlayInfo, afterInterlude) = (null, null);
        // With the requests forgotten too, PlayWhatFollows has nothing to start when the player
        // falls silent.
        bgm.Stop(channel, time);
        return this;
    }

    public void PauseBGM(int channel = -1) => bgm.Pause(channel);

    public void ResumeBGM(int channel = -1) => bgm.Resume(channel);

    public bool IsBGMPlaying(int channel = 0) => bgm.IsPlaying(channel);

    /// <summary>Milliseconds since the cue's beginning; -1 when nothing plays.</summary>
    public long GetBGMSequencePositionTime(int channel = 0) => HasBgmChannel(channel) ? BgmPlayer.Time : -1;

    public string GetBGMFileName(int channel = 0) => HasBgmChannel(channel) && bgmPlayInfo is { } info ? ToKey(info.File) : "";

    bool HasBgmChannel(int channel)
    {
        if (!bgm.Has(channel))
            Log.Warning($"BGM:チャンネル{channel}は存在しません。");
        return bgm.Has(channel);
    }

    IEnumerator BGMCrossFade(float duration, float target)
    {
        var start = BgmPlayer.Blend;
        // A duration of zero skips the loop and sets the target at once.
        for (var elapsed = Time.Delta; elapsed < duration; elapsed += Time.Delta)
        {
            BgmPlayer.Blend = float.Lerp(start, target, elapsed / duration);
            yield return null;
        }
        BgmPlayer.Blend = target;
    }

    void PlayWhatFollows()
    {
        if ((afterInterlude ?? bgmPlayInfo?.Next) is not { } next || BgmPlayer.IsBusy)
            return;
        (bgmPlayInfo, afterInterlude) = (null, null);
        // Both fields are empty by now, or PlayBGM would find the waiting music in afterInterlude,
        // take it for playing and answer -1.
        PlayBGM(next);
    }

    void UpdateBgmRepeat()
    {
        // While the piece fades out its time can still be past EndTime, and IsRunning keeps the
        // repeat from being started again.
        if (bgmPlayInfo is { IsRepeat: true } info && !bgmRepeat.IsRunning && BgmPlayer.Time / 1000f >= info.EndTime)
            bgmRepeat.Start(this, Repeat(info));
    }

    IEnumerator Repeat(BgmPlayInfo info)
    {
        BgmPlayer.Stop(BgmRepeatFadeOutTime);
        yield return Wait.Seconds(BgmRepeatFadeOutTime);
        PlayBGM(info);
        RepeatedBgmAction?.Invoke();
    }
}

/*
 * Plays sound effects by cue name or index from the one loaded effect sheet, at once through
 * PlaySE or gathered through StackSE. StackSE only notes a request in stackSeInfos.
 * PlayStackedEffects, run from OnUpdate, plays what is new and keeps the entry until its end time,
 * which is what turns duplicates away.
 */
using System.Runtime.InteropServices;

namespace Pellox.Sound;

public sealed partial class SoundManager
{
    public const int MaxStackSe = 30;

    const float TogetherSeconds = .06f;

    readonly List<StackSeInfo> stackSeInfos = [];

    public int PlaySE(string cueName, int channel = -1, float delay = 0, bool isLoop = false) =>
        seCueSheet is null ? Refuse("SE:セットアップが完了していないため再生出来ません。")
        : seCueSheet.Find(cueName) is { } cue ? effects.Play(cue, channel, delay, isLoop)
        : Refuse($"SE:{cueName}は存在しません。");

    public int PlaySE(int cueIndex, int channel = -1, float delay = 0, bool isLoop = false) =>
        seCueSheet?.Find(cueIndex) is { } cue ? effects.Play(cue, channel, delay, isLoop) : Refuse($"SE:{cueIndex}番は存在しません。");

    /// <summary>For an effect that may come from several places at once: it is heard once. A hurried fight has as few sounds.</summary>
    public void StackSE(string cueName) => StackSE(cueName, -1, 0, isLoop: false, TogetherSeconds * Time.Scale);

    /// <summary>Plays the effect with the next frame, and refuses the same one for <paramref name="keepTime"/> seconds.</summary>
    public void StackSE(string cueName, int channel, float delay, bool isLoop, float keepTime)
    {
        // Entries that have played but are still kept count too, and a request beyond the 30 is
        // dropped without a warning.
        if (stackSeInfos.Count == MaxStackSe)
            return;
        foreach (var info in stackSeInfos)
        {
            if (info.Clip == cueName)
                return;
        }
        // At a time scale of 2, the short overload keeps its entry for .06 * 2 = .12 seconds.
        stackSeInfos.Add(new(cueName, channel, delay, isLoop, Time.Real + keepTime));
    }

    public void StopSE(int channel = -1, float time = 0) => effects.Stop(channel, time);

    public void PauseSE(int channel = -1) => effects.Pause(channel);

    public void ResumeSE(int channel = -1) => effects.Resume(channel);

    public bool IsSEPlaying(int channel) => effects.IsPlaying(channel);

    void PlayStackedEffects()
    {
        // HasPlayed is required as well, so that a request with a keepTime of zero is still heard
        // once.
        stackSeInfos.RemoveAll(static info => info.HasPlayed && info.EndTime < Time.Real);
        // The entries are structs, and the ref writes HasPlayed into the list itself. The list
        // must not grow or shrink meanwhile; PlaySE leaves it alone.
        foreach (ref var info in CollectionsMarshal.AsSpan(stackSeInfos))
        {
            if (!info.HasPlayed)
                PlaySE(info.Clip, info.Channel, info.Delay, info.IsLoop);
            info.HasPlayed = true;
        }
    }

    record struct StackSeInfo(string Clip, int Channel, float Delay, bool IsLoop, double EndTime)
    {
        public bool HasPlayed { get; set; }
    }
}

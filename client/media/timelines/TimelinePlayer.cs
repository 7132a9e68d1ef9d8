namespace Pellox.Timelines;

/// <summary>Plays timelines as effects, alone or group after group, and tells when they are done.</summary>
public static class TimelinePlayer
{
    /// <summary>Shows the timeline's object and its parent, and plays from the start.</summary>
    public static void PlayEffect(Timeline director, bool isRebuild = false)
    {
        var wasStopped = director.State == PlayState.Stopped;
        director.Node.Parent?.SetActive(true);
        director.Node.SetActive(true);
        var hasStartedItself = wasStopped && director.IsPlaying;
        if (!hasStartedItself)
            director.Replay();
        if (isRebuild)
            director.Rebuild();
    }

    public static void PlayEffect(Timeline director, Action? onDone, bool isRebuild = false) => PlayEffects([director], onDone, isRebuild);

    public static void PlayEffects(IReadOnlyList<Timeline> directors, Action? onDone, bool isRebuild = false) =>
        PlayEffects([directors], onDone, isRebuild);

    /// <summary>
    /// Each group starts when all of the one before are done. Without any group nobody is called, nor once the very first timeline
    /// is destroyed.
    /// </summary>
    public static void PlayEffects(IReadOnlyList<IReadOnlyList<Timeline>> groups, Action? onDone, bool isRebuild = false)
    {
        if (groups.Count == 0)
            return;
        var waiting = new Queue<IReadOnlyList<Timeline>>(groups.Where(group => group.Count > 0));
        var owner = waiting.FirstOrDefault()?[0];
        PlayNext();

        void PlayNext()
        {
            if (!waiting.TryDequeue(out var group))
            {
                onDone?.Invoke();
                return;
            }
            Observable.Zip(group.Select(Done)).Take(1).Subscribe(_ => PlayNext()).AddTo(owner!);
            foreach (var director in group)
                PlayEffect(director, isRebuild);
        }
    }

    /// <summary>Plays only the groups and ungrouped tracks with these names, and the clips that stand on no track.</summary>
    public static void PlayWithMute(Timeline director, IReadOnlyList<string> trackNames, Action? onDone = null, bool isRebuild = false)
    {
        foreach (var clip in director.Clips)
            clip.IsMuted = (clip.Group.Length > 0 ? clip.Group : clip.Track) is { Length: > 0 } name && !trackNames.Contains(name);
        PlayEffect(director, onDone, isRebuild);
    }

    public static void MuteTracks(IEnumerable<Clip> clips, bool isMuted)
    {
        foreach (var clip in clips)
            clip.IsMuted = isMuted;
    }

    /// <summary>Has a control clip spawn another template.</summary>
    public static void Replace(Timeline director, string trackName, string clipName, Template template, bool isPlay, bool isRebuild = false)
    {
        if (director.Clips.Find(clip => clip.Track == trackName && clip.Name == clipName) is Control control)
            control.Template = template;
        else
            Log.Error($"{director} has no control clip {clipName} on the track {trackName}.");
        if (isPlay)
            PlayEffect(director, isRebuild);
    }

    /// <summary>Calls back whenever the timeline stops, and once when its duration has passed.</summary>
    public static void RevertPlayableAsset(Timeline director, Action onRevert) =>
        director.StoppedAsObservable().Merge(director.ReachedAsObservable()).Subscribe(_ => onRevert()).AddTo(director);

    // One that holds or loops never stops, so its duration counts.
    static Observable<Timeline> Done(Timeline director) =>
        director.Wrap == WrapMode.None ? director.StoppedAsObservable() : director.ReachedAsObservable();
}

namespace Korvane.Town.Battle;

/// <summary>The title card of a piece. Its timeline waits in a loop until <see cref="ReleaseLoop"/>; its layout stores it hidden.</summary>
public sealed class MusicTitleEffect : Component
{
    public Timeline playableDirector = null!;
    public TriangleAnimation triangleAnimation = null!;
    public UITextureLoader musicTitleImage = null!;
    public string startAnimationId = "PlayTriangle";
    public string backwardsAnimationId = "BackwardsTriangle";
    public string loopAnimationId = "LoopStart";
    public string defaultActiveTrackName = "EVENT_START";

    /// <summary>The tracks of which only the selected ones play.</summary>
    public string[] switchTrackNames = ["EVENT_START", "1ST_ANNIVERSARY"];

    int[] useCharacterIds = [];
    int loopStarts;

    /// <summary>It has come round its loop once: whatever it waits for is slow.</summary>
    public bool IsLooping { get; private set; }

    /// <param name="speakers">One of them speaks when the loop is released.</param>
    public void Play(int musicId, int[] speakers)
    {
        PlayWithSelectTrackName(musicId, []);
        useCharacterIds = speakers;
    }

    public void PlayWithSelectTrackName(int musicId, string[] selectTrackNames)
    {
        (useCharacterIds, loopStarts) = ([], 0);
        Node.SetActive(true);
        musicTitleImage.Show(PathType.MusicTitle, musicId);
        var muted = switchTrackNames.Except(selectTrackNames is [] ? [defaultActiveTrackName] : selectTrackNames);
        playableDirector.Stop();
        TimelinePlayer.PlayWithMute(playableDirector, [.. playableDirector.Clips.Select(clip => clip.Track).Except(muted)]);
        SetLooping(false);
    }

    public void ReleaseLoop()
    {
        Broker.Default.Publish(new TimeMachineExitMessage(IsExit: true));
        SetLooping(false);
        VoicePlayType.ProduceBossChallengeStart.Play(useCharacterIds);
    }

    public void SetLooping(bool isLooping)
    {
        if (isLooping == IsLooping)
            return;
        IsLooping = isLooping;
        if (isLooping)
            ComponentLocator.GetOrNull<CommonOverlayObjects>()?.ShowIndicatorOnly();
        else
            ComponentLocator.GetOrNull<CommonOverlayObjects>()?.HideIndicatorOnly();
    }

    protected override void OnCreated() => Broker.Default.Subscribe<UITimelineMessage>(message =>
    {
        if (message.OwnerObject != Node)
            return;
        if (message.IsMatchUIEvent(startAnimationId))
            triangleAnimation.Play();
        else if (message.IsMatchUIEvent(backwardsAnimationId))
            triangleAnimation.PlayBackwards();
        else if (message.IsMatchUIEvent(loopAnimationId) && ++loopStarts == 2)
            SetLooping(true);
    }).AddTo(this);

    protected override void OnDisabled() => SetLooping(false);
}

namespace Korvane.Common;

/// <summary>The entrance waits for the player to open the door.</summary>
public readonly record struct OpenUnitAvatarAnimationPauseMessage;

/// <summary>
/// A performer's entrance through the stage door: the last stub, the knock, the silhouette with a line of their own, the step into
/// the light. It holds the states of the frame ("ssr", "ur").
/// </summary>
public sealed class OpenUnitAvatarAnimation : Component
{
    public const string PauseEventId = nameof(PauseEventId);
    public const string FragmentSeEventId = nameof(FragmentSeEventId);
    public const string UnitSeEventId = nameof(UnitSeEventId);
    public const string VoiceEventId = nameof(VoiceEventId);

    public Timeline timeline = null!;
    public AvatarThumbnail avatarThumbnail = null!;
    public Text fragmentText = null!;
    public AvatarLargeMask avatarLarge = null!;
    public CommonUnitSkeleton skeleton = null!;
    public Text catchPhraseText = null!;
    public UITextureLoader avatarNameImage = null!;
    public Text avatarTitleName = null!;
    public AvatarRarityIcon rarityIcon = null!;
    public ElementTypeIcon elementIcon = null!;
    public Text elementText = null!;
    public WeaponTypeIcon weaponIcon = null!;
    public Text weaponText = null!;
    public Text wordsText = null!;
    public CommonVoicePlayingButton voicePlayingUI = null!;

    /// <summary>Where the stubs' part ends and the knocking begins.</summary>
    public float unitEffectSeekTime;

    /// <summary>Where the performer steps into the light.</summary>
    public float revealTime;

    /// <summary>The line that everybody says, whatever the hour. Without one, the clock decides.</summary>
    public string voiceCue = "";

    SubUnitAvatarData? avatar;
    string spokenCue = "";

    public bool IsCompleted => timeline.State == PlayState.Stopped;

    /// <summary>Ends when the entrance does; its last picture stays.</summary>
    /// <param name="isUnitOnly">Without the stubs, and without waiting at the door.</param>
    /// <param name="isSeen">Without the door, too.</param>
    public IEnumerator Play(SubUnitAvatarData subUnitAvatar, bool isUnitOnly, bool isSeen = false)
    {
        avatar = subUnitAvatar;
        Node.SetActive(true);
        timeline.Stop();
        SetFragment(avatar);
        SetUnit(avatar);
        timeline.Time = isSeen ? revealTime : isUnitOnly ? unitEffectSeekTime : 0;
        timeline.Play();
        while (!IsCompleted)
            yield return null;
    }

    public bool SkipPlayFragmentIfNeeded() => JumpTo(unitEffectSeekTime);

    /// <summary>Goes on to the next stage: the door, the step into the light, the end. None of its sounds is lost.</summary>
    public void Skip()
    {
        if (IsCompleted || SkipPlayFragmentIfNeeded() || JumpTo(revealTime))
            return;
        var voiceAt = timeline.Clips.Find(clip => clip is PublishMessageClip { MessageId: VoiceEventId })!.At;
        if (timeline.Time <= voiceAt)
            PlayVoice();
        JumpTo(timeline.Duration);
    }

    public void Resume() => timeline.Resume();

    public void PlayVoice()
    {
        VoiceExtensions.Stop(-1);
        VoiceExtensions.Speak(avatar!.WearableSubUnitId, spokenCue);
        skeleton.StartAppeal(isPlayVoice: false);
    }

    protected override void OnCreated()
    {
        voicePlayingUI.ReplayButton.OnClickUp.AddListener(PlayVoice);
        Broker.Default.Subscribe<UITimelineMessage>(OnTimelineMessage).AddTo(this);
    }

    bool JumpTo(float time)
    {
        if (IsCompleted || timeline.Time >= time)
            return false;
        timeline.Time = time;
        Resume();
        return true;
    }

    void SetFragment(SubUnitAvatarData shown)
    {
        avatarThumbnail.Setup(new AvatarThumbnailModel(shown, isFragment: true));
        fragmentText.Set(shown.RequiredFragment);
    }

    void SetUnit(SubUnitAvatarData shown)
    {
        var (id, characterId) = (shown.WearableSubUnitId, shown.Character?.Id ?? 0);
        var weapon = shown.WearableSubUnit?.WeaponType ?? 0;
        foreach (var rarity in Enum.GetValues<AvatarRarity>())
            Node.SetState($"{rarity}", rarity == shown.Rarity);
        avatarLarge.Setup(id, isResumeReload: false);
        skeleton.Setup(id);
        avatarNameImage.Show(PathType.CharacterName, characterId);
        avatarTitleName.Set(shown.Title);
        rarityIcon.Setup(shown.Rarity);
        elementIcon.Setup(shown.ElementType);
        elementText.SetLocalizationKey($"unit_element_type_{shown.ElementType}");
        weaponIcon.Setup(weapon, shown.ElementType);
        weaponText.Set(weapon.ToName());
        catchPhraseText.Set(LocalizationText.Get(VoiceExtensions.WordsKey(characterId, VoiceExtensions.CatchPhrase)));
        spokenCue = voiceCue != "" ? voiceCue : VoicePlayType.OpenUnitAvatarEffect.GetVoiceCueName(id);
        wordsText.Set(LocalizationText.Get(VoiceExtensions.WordsKey(characterId, spokenCue)));
    }

    void OnTimelineMessage(UITimelineMessage message)
    {
        if (message.OwnerObject != timeline.Node)
            return;
        if (message.IsMatchUIEvent(PauseEventId))
        {
            timeline.Pause();
            Broker.Default.Publish(new OpenUnitAvatarAnimationPauseMessage());
        }
        else if (message.IsMatchUIEvent(FragmentSeEventId))
            SeType.OpenAvatarStart.Play();
        else if (message.IsMatchUIEvent(UnitSeEventId))
            SeType.OpenAvatarOnCharacter.Play();
        else if (message.IsMatchUIEvent(VoiceEventId))
            PlayVoice();
    }
}

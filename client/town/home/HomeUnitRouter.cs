namespace Pellox.Town.Home;

/// <summary>
/// Shows the player's favourite on the home screen, as a moving figure or, in the other outfit, as a portrait, and lets it speak.
/// </summary>
public sealed class HomeUnitRouter : Component
{
    public Timeline introductionDirector = null!;
    public Timeline changedUnitDirector = null!;
    public Timeline repeatDirector = null!;
    public AvatarLargeMask avatarLargeMask = null!;
    public CommonUnitSkeleton unitSkeleton = null!;
    public CommonPushButton avatarLargeButton = null!;
    public SpeechBubble speech = null!;
    public Text characterName = null!;
    public string voiceCue = "touched";

    /// <summary>The unit whose hair carries a ship. In the state "tall" it is smaller, so that the ship stays in the picture.</summary>
    public int tallUnitId;

    /// <summary>Nobody mentions the time of day, because the screen shows one of its own.</summary>
    public bool isTimeless;

    SubUnitData? currentSubUnit;
    Action? completedCallback;
    int voiceChannel = -1;

    bool IsEnabledRealSkinMode =>
        currentSubUnit is { HasSkin: true } unit && ComponentLocator.Get<AvatarSkinSettings>().IsEnabledRealSkinMode(unit.Id);
    bool IsSkeletonMode => currentSubUnit is { HasSkeleton: true } && !IsEnabledRealSkinMode;

    /// <summary>The entrance after signing in. It calls back once, when the screen may go on.</summary>
    public void PlayIntroduction(Action pausedCallback)
    {
        completedCallback = pausedCallback;
        introductionDirector.Evaluate();
        ChooseFavorite();
        ShowPortrait(onLoaded: introductionDirector.Play);
    }

    /// <summary>The entrance whenever the home screen comes back.</summary>
    public void PlayEnter(bool isPlayVoice)
    {
        var isChanged = ChooseFavorite();
        if (IsSkeletonMode)
            ShowFigure();
        else
            ShowPortrait();
        Restart(isChanged ? changedUnitDirector : repeatDirector);
        if (isPlayVoice)
            Say(HomeCue(isLogin: false));
    }

    /// <summary>Answers a tap.</summary>
    public void PlayUnitVoice()
    {
        if (IsSkeletonMode)
            unitSkeleton.StartAppeal(isPlayVoice: false);
        else
            Restart(repeatDirector);
        Say(voiceCue);
    }

    /// <summary>The introduction has brought the performer on.</summary>
    public void Greet() => Say(HomeCue(isLogin: true));

    /// <summary>The introduction's portrait comes alive. One that stays a portrait has nothing more to show.</summary>
    public void OnSwitchAvatarLargeToSkeleton()
    {
        if (IsSkeletonMode)
        {
            ShowFigure(onLoaded: () => unitSkeleton.StartAppeal(isPlayVoice: false));
            return;
        }
        introductionDirector.Pause();
        OnCompletedIntroduction();
    }

    protected override void OnCreated()
    {
        avatarLargeButton.OnClickUp.Subscribe(_ => PlayUnitVoice()).AddTo(this);
        introductionDirector.Stopped.Subscribe(_ => OnCompletedIntroduction()).AddTo(this);
    }

    static void Restart(Timeline timeline)
    {
        timeline.Time = 0;
        timeline.Play();
    }

    void OnCompletedIntroduction()
    {
        (var callback, completedCallback) = (completedCallback, null);
        callback?.Invoke();
    }

    /// <summary>Answers whether it is another than the one shown before.</summary>
    bool ChooseFavorite()
    {
        var before = currentSubUnit;
        var favoriteId = EntityRepository.Get<PlayerEntity>()?.FavoriteSubUnitId ?? 0;
        currentSubUnit = MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(favoriteId);
        Node.SetState("tall", favoriteId == tallUnitId);
        Node.SetState("empty", currentSubUnit is null);
        characterName.Value = currentSubUnit?.Character?.Name ?? "";
        return before is not null && before.Id != favoriteId;
    }

    void ShowPortrait(Action? onLoaded = null)
    {
        unitSkeleton.Initialize();
        avatarLargeMask.Node.SetActive(currentSubUnit is not null);
        if (currentSubUnit is { } unit)
            avatarLargeMask.Setup(
                unit.Id, isResumeReload: false, skinId: IsEnabledRealSkinMode ? unit.SkinId : "",
                callbackWithError: _ => onLoaded?.Invoke());
        else
            onLoaded?.Invoke();
    }

    void ShowFigure(Action? onLoaded = null) => unitSkeleton.Setup(currentSubUnit!, () =>
    {
        avatarLargeMask.Node.SetActive(false);
        onLoaded?.Invoke();
    });

    string HomeCue(bool isLogin) => MasterDataManager.Current.VoiceHome.Where(line => !isTimeless || !line.TimeExists)
        .ChooseLine(currentSubUnit?.Id ?? 0, isLogin)?.GetCueName() ?? "";

    void Say(string cue)
    {
        if (currentSubUnit?.Character is not { } character || cue == "")
            return;
        if (voiceChannel >= 0)
            VoiceExtensions.Stop(voiceChannel);
        voiceChannel = VoiceExtensions.Speak(currentSubUnit.Id, cue);
        speech.Show(character, cue);
    }
}

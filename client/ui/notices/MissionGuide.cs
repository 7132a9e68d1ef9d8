/*
 * Picks the lowest stage above the highest one cleared as the goal, and fades a banner for it in
 * and out. Messages and DoSwitch lead to OpenAndCloseAnimation, which fills the banner, opens it
 * and sets the timer that closes it. Fade is the one place that changes isOpen, so a repeated call
 * to open or close starts no second tween.
 */
namespace Pellox.Common;

/// <summary>A banner that names the next goal of the stage loop. It shows for a moment now and then, until none is left.</summary>
public sealed class MissionGuide : Component
{
    const float OpenSeconds = 0.35f, CloseSeconds = 0.5f;

    public CanvasGroup opacityGroup = null!;
    public UITextureLoader missionImage = null!;
    public Text stageText = null!;
    public Text goalText = null!;
    public float closeDelaySeconds = 2;
    public List<MissionStageSetting> stageSettings = [];

    MissionStageSetting? goal;
    Tweener? fade;
    IDisposable? pendingClose;
    bool isOpen;
    bool isHome;

    public void Setup()
    {
        // Without the entity the last goal stays as it is. With stage 4 cleared and settings for
        // 3, 5 and 8, the goal is 5; when nothing lies above, it becomes null and the banner goes
        // at once.
        if (EntityRepository.GetOrNull<ProduceEntity>() is not { ClearedMaxStageNumber: var cleared })
            return;
        goal = stageSettings.Where(setting => setting.stageNumber > cleared).MinBy(setting => setting.stageNumber);
        if (goal is null)
            CloseAnimation(isSkipAnimation: true);
        else
            Show(goal);
    }

    /// <summary>Shows the banner of that goal, whatever the player has cleared.</summary>
    public void Show(MissionStageSetting setting)
    {
        missionImage.Show(setting.Path, isResumeReload: false);
        stageText.Set(CommonStageLock.StageName(setting.stageNumber));
        goalText.Set(LocalizationText.Get(setting.localizationKey));
    }

    /// <param name="isOn">The town menu is open.</param>
    public void DoSwitch(bool isOn, bool isHome)
    {
        this.isHome = isHome;
        // At home an open menu fades the banner out; away from home a closed one cuts it off. The
        // two mixed cases show it.
        if (isOn == isHome)
            CloseAnimation(isSkipAnimation: !isHome);
        else
            OpenAndCloseAnimation();
    }

    public void OpenAndCloseAnimation()
    {
        if (goal is null)
            return;
        Show(goal);
        Fade(open: true, OpenSeconds, Ease.OutQuad);
        DelayedClose();
    }

    public void DelayedClose()
    {
        pendingClose?.Dispose();
        pendingClose = Timers.After(closeDelaySeconds, () => CloseAnimation(isSkipAnimation: false), Clock.Unscaled);
    }

    public void CloseAnimation(bool isSkipAnimation)
    {
        pendingClose?.Dispose();
        Fade(open: false, CloseSeconds, Ease.InOutQuad);
        // Completing the tween jumps to alpha 0, also when an earlier call had already begun to
        // close and Fade returned early.
        if (isSkipAnimation || goal is null)
            fade?.Kill(complete: true);
    }

    protected override void OnCreated()
    {
        // Matches isOpen, which starts false: Fade would ignore a close and leave a visible banner
        // as it is.
        opacityGroup.Alpha = 0;
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => Setup()).AddTo(this);
        Broker.Default.Subscribe<ShowMissionGuideMessage>(_ => OpenAndCloseAnimation()).AddTo(this);
        OpenAtHomeAfter<CloseResumeResultMessage>();
        OpenAtHomeAfter<ClosePlayerRankUpEffectMessage>();
        OpenAtHomeAfter<HideHotdealMessage>();
        Setup();
    }

    protected override void OnDestroyed() => pendingClose?.Dispose();

    /// <summary>
    /// isHome is read when the message comes, not when this subscribes.
    /// </summary>
    void OpenAtHomeAfter<T>() => Broker.Default.Receive<T>().Where(_ => isHome).Subscribe(_ => OpenAndCloseAnimation()).AddTo(this);

    void Fade(bool open, float seconds, Ease ease)
    {
        if (open == isOpen)
            return;
        isOpen = open;
        fade?.Kill();
        // Starts from the present alpha, so that turning round in the middle of a fade makes no
        // jump.
        fade = Tweens.FromTo(this, opacityGroup.Alpha, open ? 1 : 0, seconds, alpha => opacityGroup.Alpha = alpha).SetEase(ease);
    }

    public sealed class MissionStageSetting
    {
        public int stageNumber;
        public int textureId;

        /// <summary>Names what clearing the stage opens.</summary>
        public string localizationKey = "";

        public string Path => ResourcePaths.Format(PathType.MissionGuideBanner, textureId, ResourcePaths.LanguageSuffix);
    }
}

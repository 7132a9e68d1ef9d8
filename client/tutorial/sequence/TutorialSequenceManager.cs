using Korvane.Common;

namespace Korvane.Tutorial.Sequences;

/// <summary>
/// Plays the first unfinished sequence whose conditions hold, whenever the screen has come to rest. Only the server's answer finishes
/// one. It goes with the Town's scene.
/// </summary>
public sealed class TutorialSequenceManager : Component
{
    const string InactiveGuideViewName = "TownLoginBonus";

    /// <summary>The first show may bring a report, which should come first; but it may also fail for good.</summary>
    const float FirstShowPatienceSeconds = 3;

    readonly RoutineSlot starting = new();
    readonly RoutineSlot runPlaySequence = new();
    readonly CompositeDisposable holds = [];
    List<TutorialSequence> sequenceList = [];
    TutorialSequence? currentSequence;
    Hold? backKeyHold;
    bool isInitialized;
    bool isCurrentTapBlock;
    bool isCheckDue;

    /// <summary>Other screens hold back what they would open by themselves.</summary>
    public bool IsPlaying => currentSequence is not null;

    /// <summary>When the last sequence let go of the player, in unscaled time. None if none has played yet.</summary>
    public double? LastEndedAt { get; private set; }

    static bool IsGuiding =>
        ComponentLocator.GetOrNull<TutorialMessageWindow>() is { } window && (window.cover.IsShow || window.button.Node.ActiveSelf);

    static bool IsShowingFrontUI => Scenes.FindAll<Presenter>().Exists(static presenter => presenter is { IsShow: true }
        or ResumeResult { IsWaitUntilShow: true } or RankUp { IsStandbyShow: true } or Hotdeal { IsStandby: true });

    /// <summary>Once the home screen has greeted the player.</summary>
    /// <param name="done">Called when sequences can begin, or it is clear that none will.</param>
    public void Initialize(Action? done = null)
    {
        Shutdown();
        if (Enum.GetValues<TutorialAfterSignupType>().All(IsFinished))
            done?.Invoke();
        else
            starting.Start(this, Load(done));
    }

    public static bool IsFinished(TutorialAfterSignupType type) =>
        EntityRepository.GetOrNull<PlayerTutorialEntity>()?.IsSequenceFinished((int)type) ?? false;

    protected override void OnCreated()
    {
        On<UpdatePlayerTutorialEntityMessage>(message => Drop((TutorialAfterSignupType)message.TutorialId));
        On<ViewEnter>(message => FollowView(message.View, isGuideActive: false));
        On<ViewExit>(message => FollowView(message.View, isGuideActive: true));
        On<HideResumeResultMessage>(_ => isCheckDue = true);
        On<HidePlayerRankUpMessage>(_ => isCheckDue = true);
        On<HideHotdealMessage>(_ => isCheckDue = true);
        On<TriggerCheckConditionsMessage>(_ => isCheckDue = true);
        On<SetTapBlockMessage>(message => isCurrentTapBlock = message.IsEnable);
        On<TutorialSequenceCancelMessage>(_ => StopSequence());
        On<TutorialSequenceStuckMessage>(_ => SetAside());
        On<LostTutorialGuideMessage>(_ => SetAside());
        On<ApiErrorHandlingGoHomeMessage>(_ => SetAside());
        On<PreparationRebootMessage>(_ => Shutdown());
    }

    protected override void OnLateUpdate()
    {
        if (!ViewDirector.Current.IsIdle)
            isCheckDue = true;
        else if (isCheckDue && isInitialized && !IsPlaying)
            Check();

        // Nobody should be half-way to another screen when the first sequence begins. An error's dialog can always be answered.
        if ((isCurrentTapBlock || starting.IsRunning) && !ComponentLocator.Get<AppTasksSupervisor>().HasErrorHandling)
            ComponentLocator.Get<TapBlocker>().Block(this);
        else
            ComponentLocator.Get<TapBlocker>().Unblock(this);

        // While a sequence only waits, the player may wander off, and must be able to come back.
        if (IsPlaying && (isCurrentTapBlock || IsGuiding))
            backKeyHold ??= this.SuppressBackKey();
        else
            ReleaseBackKey();
    }

    protected override void OnDestroyed() => Shutdown();

    static void Publish<T>(T message) where T : notnull => Broker.Default.Publish(message);

    static void FollowView(IView view, bool isGuideActive)
    {
        if (view.Name == InactiveGuideViewName)
            Publish(new ActiveTutorialGuideMessage(isGuideActive));
    }

    static void CloseGlobalMenu()
    {
        Publish(new OpenBattleListMessage(IsOpen: false));
        Publish(new OpenPreparationListMessage(IsOpen: false));
        Publish(new OpenOtherListMessage(IsOpen: false));
        Publish(new ForceSwitchGlobalMenuMessage(
            IsOpen: false, IsHome: ViewDirector.Current.Views.Any(view => view.Name == ViewDirector.Current.HomeViewName)));
        Publish(new OpenChatMessage(IsOpen: false));
    }

    void On<T>(Action<T> handler) => Broker.Default.Subscribe(handler).AddTo(this);

    IEnumerator Load(Action? done)
    {
        var loading = AssetBundleSpawner.LoadAsync<TutorialSequenceList>(ResourcePaths.Get(PathType.TutorialSequenceList));
        yield return loading;
        if (loading.Result is not { } list)
        {
            Log.Warning("The tutorial's sequences could not be loaded.");
            done?.Invoke();
            yield break;
        }

        sequenceList = [.. list.models.Where(sequence => !IsFinished(sequence.tutorialType)).OrderByDescending(each => each.priority)];
        sequenceList.ForEach(static sequence => sequence.Initilize());

        var deadline = Time.Unscaled + FirstShowPatienceSeconds;
        yield return Wait.Until(() =>
            Time.Unscaled > deadline || EntityRepository.GetOrNull<ProduceEntity>() is { IsRespondedFirstProduceStageStart: true });
        (isInitialized, isCheckDue) = (true, true);
        done?.Invoke();
    }

    void Check()
    {
        isCheckDue = false;
        if (sequenceList is [])
            return;

        var isShowingFrontUI = IsShowingFrontUI;
        currentSequence = sequenceList.Find(each => !(each.isNeedToWaitWhileShowing && isShowingFrontUI) && each.IsMeetAllCondition());
        if (currentSequence is not null)
            runPlaySequence.Start(this, Play(currentSequence));
    }

    IEnumerator Play(TutorialSequence sequence)
    {
        holds.Add(this.SuppressResumeResult());
        holds.Add(this.SuppressRankUp());
        Publish(new UpdateWalletPartsChargeButtonMessage(IsForceDisable: true));
        if (sequence.isCloseGlobalMenu)
            CloseGlobalMenu();

        yield return sequence.PlayEvents();
        StopSequence();
    }

    void StopSequence()
    {
        if (currentSequence is not { } sequence)
            return;

        (currentSequence, isCurrentTapBlock, isCheckDue) = (null, false, true);
        LastEndedAt = Time.Unscaled;
        runPlaySequence.Stop();
        sequence.EventList.EndEvents();
        holds.Clear();
        ReleaseBackKey();
        Publish(new HideTutorialGuideMessage());
        Publish(new KeepDisplayTutorialGuideCoverMessage(IsKeepDisplay: false));
        Publish(new UpdateWalletPartsChargeButtonMessage(IsForceDisable: false));
    }

    void ReleaseBackKey()
    {
        backKeyHold?.Dispose();
        backKeyHold = null;
    }

    // It would only begin again at once, and fail in the same way.
    void SetAside()
    {
        if (currentSequence is not { } sequence)
            return;

        Drop(sequence.tutorialType);
        Publish(new TutorialSequenceCancelMessage());
    }

    void Drop(TutorialAfterSignupType type)
    {
        foreach (var sequence in sequenceList.FindAll(each => each.tutorialType == type))
        {
            sequence.CleanupConditions();
            sequenceList.Remove(sequence);
        }
    }

    void Shutdown()
    {
        starting.Stop();
        StopSequence();
        sequenceList.ForEach(static sequence => sequence.CleanupConditions());
        (sequenceList, isInitialized) = ([], false);
    }
}

/*
 * Runs a carousel of characters with one transition at a time. Swipes and the idle timer in
 * OnUpdate both end in Move, which picks the index and calls ShowAnew: freeze the screen, write
 * the new words, then start Animation. That routine waits for the pictures, wipes the frozen image
 * away while the timeline plays, and finally sets IsCompleted, which lets the next move through.
 * Initialize must come first, since moves depend on the list and index it stores.
 */
namespace Pellox.Common;

/// <summary>
/// Shows one character at a time, and wipes to the next by itself or on a swipe. Its timeline has a group of clips for each
/// <see cref="TransitionType"/>. A screen calls <see cref="Initialize"/>, <see cref="UpdateUI"/> and <see cref="OnAnimation"/>.
/// </summary>
public sealed partial class CommonCharacterSlide : Component
{
    const float DownloadCheckTime = 1;
    const string StopMessageId = "Stop";

    public FrozenPicture frozen = null!;
    public SwipeGesture swipeGesture = null!;
    public Timeline timelinePlayer = null!;
    public CanvasGroup opacityGroup = null!;
    public CameraCaptureType captureType = CameraCaptureType.Blur;

    /// <summary>Hidden until the opening show.</summary>
    public List<Node> startInactiveObjects = [];

    /// <summary>0 for never.</summary>
    public float autoMoveDuration = 5;

    int[] characterIds = [];
    int selectIndex;
    bool isDownload;
    bool isStopMessage;
    float restSeconds;
    List<DownloadInformation> downloadList = [];
    Routine? animationRoutine;
    Action<int>? onSelectionChanged;

    public enum TransitionType { First = 0, Left = 1, Right = 2 }

    public int SelectCharacterId => characterIds.ElementAtOrDefault(selectIndex);

    /// <summary>The last transition has finished.</summary>
    public bool IsCompleted { get; set; }

    /// <summary>
    /// A swipe during a transition or with downloads outstanding is dropped, not queued.
    /// </summary>
    bool CanMove => IsCompleted && downloadList.Count == 0 && characterIds.Length > 1;

    /// <param name="selectedCharacterId">Takes the place of the index if it is in the list.</param>
    public void Initialize(int[] characterIds, int selectIndex = 0, bool isDownload = false, int selectedCharacterId = 0)
    {
        (this.characterIds, this.isDownload) = (characterIds, isDownload);
        // With ids 11, 12, 13, selecting 12 gives index 1; an id that is not found gives -1, and
        // selectIndex is used.
        this.selectIndex = Array.IndexOf(characterIds, selectedCharacterId) is >= 0 and var index ? index : selectIndex;
        downloadList = MasterDataManager.Current.DlcRequired.ToDownloadInfoList(DlcGroupType.CommonCharacterSlide);
        startInactiveObjects.ForEach(static node => node.SetActive(false));
        if (isDownload)
            ui?.SetActive(false);
    }

    public void SetSelectionChanged(Action<int>? onSelectionChanged) => this.onSelectionChanged = onSelectionChanged;

    public void SetVisible(bool isVisible) =>
        (opacityGroup.Alpha, opacityGroup.BlocksRaycasts, restSeconds) = (isVisible ? 1 : 0, isVisible, 0);

    public void OnScreenShot() => frozen.Freeze(captureType);

    public void ReleaseRenderTexture() => frozen.Release();

    public void OnAnimation(TransitionType transitionType, bool isSkip = false)
    {
        IsCompleted = false;
        // An older routine left running would release the frozen picture and report completion in
        // the midst of the new transition.
        animationRoutine?.Stop();
        timelinePlayer.Stop();
        LoadPictures(transitionType);
        animationRoutine = RoutineRunner.Run(Animation(transitionType, isSkip), this);
    }

    /// <summary>Shows the character anew, as after another of its units was chosen.</summary>
    public void OnUpdateTextures() => ShowAnew(TransitionType.First);

    public void OnSwipeNext() => Move(1, TransitionType.Left);

    public void OnSwipePrevious() => Move(-1, TransitionType.Right);

    protected override void OnCreated()
    {
        swipeGesture.OnSwipeLeft.AddListener(OnSwipeNext);
        swipeGesture.OnSwipeRight.AddListener(OnSwipePrevious);
        Broker.Default.Subscribe<UITimelineMessage>(message => isStopMessage |= message.MessageId == StopMessageId).AddTo(this);
        Timers.Every(DownloadCheckTime, () => Indexer.UpdateDownloadInfoList(downloadList)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        // Time is added only when the earlier conditions hold, so the count stands still while the
        // slide is hidden or in transition.
        if (CanMove && autoMoveDuration > 0 && opacityGroup.Alpha > 0 && (restSeconds += Time.Delta) >= autoMoveDuration)
            OnSwipeNext();
    }

    void Move(int step, TransitionType type)
    {
        if (!CanMove)
            return;
        // Adding the length keeps the sum from going negative: of 3 characters, a step back from 0
        // gives (0 - 1 + 3) % 3 = 2.
        selectIndex = (selectIndex + step + characterIds.Length) % characterIds.Length;
        ShowAnew(type);
        onSelectionChanged?.Invoke(SelectCharacterId);
        UISounds.Play(SeType.CharacterSlide);
    }

    void ShowAnew(TransitionType type)
    {
        // The old picture must be caught before the words and textures beneath it change.
        OnScreenShot();
        UpdateUI();
        OnAnimation(type);
    }

    IEnumerator Animation(TransitionType type, bool isSkip)
    {
        yield return Wait.While(IsLoading);
        // The archive's words stay hidden in download mode, though they may be in this list.
        if (type == TransitionType.First)
            startInactiveObjects.ForEach(node => node.SetActive(node != ui || !isDownload));
        // A stop message left from an earlier timeline would end this transition at once.
        isStopMessage = false;
        frozen.Thaw(isSkip);
        TimelinePlayer.PlayWithMute(timelinePlayer, [type.ToString()]);
        if (isSkip)
        {
            // Moves to the last frame and applies it, which also satisfies the wait below.
            timelinePlayer.Time = timelinePlayer.Duration;
            timelinePlayer.Evaluate();
        }
        yield return Wait.Until(() => isStopMessage || !timelinePlayer.IsPlaying || timelinePlayer.Time >= timelinePlayer.Duration);
        timelinePlayer.Stop();
        ReleaseRenderTexture();
        (IsCompleted, restSeconds) = (true, 0);
    }
}

/*
 * Draws the running shows and keeps track of which stage plays now and which comes next.
 * TownProduceLayer's messages show and hide its node, while StartProduce is followed even when
 * hidden, so the stage ids stay current. The Set methods move the picture from waiting to stage,
 * start and result, and EndBows takes off the player's cast. The director is set up last in
 * InitializeOnce and is told whenever the view becomes active or inactive.
 */
using Korvane.Town.Battle;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Produce;

/// <summary>The screen on which the loop plays. It is loaded with the Town, sets the loop going, and is hidden most of the time.</summary>
public sealed partial class TownResidentProduceLayer : BattleLayerBase
{
    public Text stageNumberText = null!;
    public NextChallenge nextChallenge = null!;
    public AvatarThumbnailAnimation avatarThumbnailAnimation = null!;
    public ResultScreen resultScreen = null!;

    /// <summary>Covers the boards while there is no show.</summary>
    public CoolTime coolTime = null!;

    public WalletContents purse = null!;
    public StageReport report = null!;
    public Schedule schedule = null!;
    public CommonPushButton scheduleButton = null!;
    public CommonPushButton backButton = null!;
    public Node bulkBattleBadge = null!;
    public CommonProduceExpCampaignTag expCampaignTag = null!;
    public StageChangeToast stageChangeToast = null!;

    ProduceDirector director = null!;
    int currentStageId;
    /// <summary>
    /// EmptyStageId means that the shows stay where they are. Reserve sets it, and OnStartProduce
    /// empties it when that stage begins.
    /// </summary>
    int nextStageId;
    /// <summary>
    /// Raised by MoveOn after a first clear and used up by the next OnShow.
    /// </summary>
    bool isStageListTop;
    /// <summary>
    /// A movie path waiting for the stage to be on top. PlayReservedMovie empties it on use, so
    /// each reservation plays once.
    /// </summary>
    string? reserveBattleBgMoviePath;
    /// <summary>
    /// Null while this view holds nothing back, so at most one hold is owned at a time.
    /// </summary>
    Hold? rankUpSuppression;

    static ProduceEntity Produce => EntityRepository.Get<ProduceEntity>();

    bool IsVisible => Node.ActiveInHierarchy;
    /// <summary>
    /// With 5 playing and 8 reserved this is 8; with nothing reserved it is 5.
    /// </summary>
    int PlannedStageId => nextStageId == ProduceStageBase.EmptyStageId ? currentStageId : nextStageId;

    /// <summary>No view covers it.</summary>
    public static bool IsStageOnTop => ViewDirector.TopView?.Name == TownProduceLayer.ViewName;

    public override string GetBgmCue() => StageOf(currentStageId)?.BgmCue ?? base.GetBgmCue();

    public void SetStageInformation(ProduceStageData stage)
    {
        stageNumberText.Set(stage.Name);
        Node.SetState("waiting", false);
        coolTime.Hide(isAnimation: false);
        // A stage without a resource id of at least 1 reserves no movie, and leaves any earlier
        // reservation as it is.
        if (stage.StageResourceId < 1)
            return;
        reserveBattleBgMoviePath = ResourcePaths.Format(PathType.BattleBgMovie, stage.StageResourceId);
        PlayReservedMovie();
    }

    /// <summary>There is no show to draw yet, or the server does not answer.</summary>
    public void SetWaiting()
    {
        // The banner of the last show goes first, then the panel covers the boards without fading.
        // SetStageInformation undoes the waiting state.
        resultScreen.Clear();
        Node.SetState("waiting", true);
        coolTime.Show(isAnimation: false);
    }

    public void SetStart(int[] useCharacterIds)
    {
        StartEffect.Play(GameMode.stage, useCharacterIds);
        avatarThumbnailAnimation.In(isAnimation: true);
    }

    public void SetResult(bool isWin, GameMode gameMode, string deckName, List<ResultReward.Parameter> rewardParameters)
    {
        BeginBows(isWin, isAnimation: true);
        resultScreen.Setup(isWin, gameMode, deckName, rewardParameters);
    }

    /// <summary>Without what the show brought.</summary>
    public void SetResult(bool isWin)
    {
        BeginBows(isWin, isAnimation: false);
        resultScreen.Setup(isWin);
    }

    public void ShowAvatarThumbnail(bool isShow)
    {
        if (isShow)
            avatarThumbnailAnimation.In(isAnimation: false);
        else
        {
            avatarThumbnailAnimation.Out(isAnimation: false);
            // Out leaves the player's cast standing, so hiding everybody takes this second call.
            avatarThumbnailAnimation.CastOut(isAnimation: false);
        }
    }

    public void EndBows() => avatarThumbnailAnimation.CastOut(isAnimation: true);

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        Broker.Default.Subscribe<ShowResidentProduceView>(_ => OnShow()).AddTo(this);
        Broker.Default.Subscribe<HideResidentProduceView>(_ => OnHide()).AddTo(this);
        // Subscribed without WhileShowing, because shows go on while the view is hidden and
        // currentStageId must follow them.
        Broker.Default.Subscribe<StartProduce>(message => OnStartProduce(message.StageId)).AddTo(this);
        this.WhileShowing<EndProduce>(_ => report.Refresh());
        this.WhileShowing<UpdatePlayerEntityMessage>(_ => report.Refresh());
        this.WhileShowing<ClosedSchedule>(_ => AnnounceNext());
        this.WhileShowing<UpdateProduceBossMessage>(_ => SetChallengeUI());
        this.WhileShowing<UpdateProduceBulkBattlePlayerStatusMessage>(_ => SetBulkUI());
        WhenPlaying(scheduleButton, OpenSchedule);
        backButton.OnClickUp.AddListener(() =>
        {
            // Closes the stage's place on the stack, whose exit message then hides this view. A
            // click while something else is on top does nothing.
            if (IsStageOnTop)
                ViewDirector.Close(ViewDirector.TopView!);
        });
        InitializeSelection();
        director = ComponentLocator.Get<ProduceDirector>();
        // A reservation kept in StateContext is taken up before the director is set up, so
        // OnStartProduce can compare the first show with it. The announcement is armed here and
        // played by AnnounceNext.
        if (StateContext.NextStageId != ProduceStageBase.EmptyStageId)
            nextChallenge.Setup(nextStageId = StateContext.NextStageId);
        director.Setup(BattleSetting);
    }

    /// <summary>
    /// Stays hidden until ShowResidentProduceView arrives.
    /// </summary>
    protected override void OnLayerEnter() => Node.SetActive(false);

    // It stays under sheets, whose blurred backdrop is taken from it.
    protected override void OnLayerTransitionEnterName(string? viewName)
    {
        // Entering the stage itself or a view registered as a popup leaves it visible; any other
        // view, including one with no entry, hides it.
        if (viewName != TownProduceLayer.ViewName && Index.Entries.GetValueOrDefault(viewName ?? "") is not { Type: ViewType.Popup })
            OnHide();
    }

    // A new rank waits for the bows.
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (director.LastStateEventId == StateEventId.Result)
            ReleaseRankUp();
        else
            rankUpSuppression ??= this.SuppressRankUp();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // OnUpdate no longer runs once disabled, so a hold kept here would go on suppressing
        // rank-ups elsewhere in the game.
        ReleaseRankUp();
        // The director is null if this comes before InitializeOnce.
        director?.Broker.Publish(new ProduceActive(this, IsActive: false));
    }

    static ProduceStageData? StageOf(int stageId) => MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(stageId);

    static void PlayMovie(string path) => Broker.Default.Publish(
        new ManuallyPlayForBgMovie(path, IsLoop: true, OnComplete: null, IsRawAsset: true, IsEnableLineEffect: true));

    void OnShow()
    {
        // A repeated show message must not announce or refresh everything again.
        if (IsVisible)
            return;
        Node.SetActive(true);
        director.Broker.Publish(new ProduceActive(this, IsActive: true));
        // A panel left open is brought up to date, and the announcement then waits for it to
        // close.
        if (schedule.Node.ActiveSelf)
            schedule.Refresh(isStageListTop, isUpdateStageList: true);
        else
            AnnounceNext();
        isStageListTop = false;
        purse.UpdateWallets(isActive: true, [new(ItemType.hime), new(ItemType.money)]);
        SetChallengeUI();
        SetBulkUI();
        report.Refresh();
        Broker.Default.Publish(new UnlockFunctionMessage());
    }

    void OnHide()
    {
        if (!IsVisible)
            return;
        // Toast, skip result and avatar dialog are ended before the node goes inactive, so they
        // are not found half finished at the next show.
        stageChangeToast.ForceClear();
        skipResult.OnClose();
        CloseAvatarDialog();
        Node.SetActive(false);
        // Dropped so that a movie reserved earlier is not started by a later resume.
        reserveBattleBgMoviePath = null;
        PlayMovie("");
        SkeletonCutIn.Clear();
    }

    // What tells of the stage would lie over the panel, or look out from behind it.
    void OpenSchedule()
    {
        Log.Close();
        stageChangeToast.ForceClear();
        // Concealed, not stopped, so an announcement still armed survives until AnnounceNext
        // reveals it.
        nextChallenge.Node.IsConcealed = true;
        schedule.Open();
    }

    // The panel may have slid away while the stage was hidden.
    void AnnounceNext()
    {
        nextChallenge.Node.IsConcealed = false;
        nextChallenge.Play();
        TellOfFirstClear();
    }

    void OnStartProduce(int stageId)
    {
        currentStageId = stageId;
        // With 5 playing and 8 reserved, another show on 5 keeps the reservation and its
        // announcement. When 8 starts, the reservation is emptied and the announcement stops.
        if (nextStageId == stageId)
            nextStageId = ProduceStageBase.EmptyStageId;
        if (nextStageId == ProduceStageBase.EmptyStageId)
            nextChallenge.Stop();
        resultScreen.Clear();
        Log.Clear();
        // Everything above must also happen while hidden; what follows is redone by OnShow.
        if (!IsVisible)
            return;
        SetBulkUI();
        report.Refresh();
    }

    void BeginBows(bool isWin, bool isAnimation)
    {
        CloseAvatarDialog();
        PlayOutcome(isWin);
        // The player's cast stays on until EndBows.
        avatarThumbnailAnimation.Out(isAnimation);
    }

    // The movie's layer takes a request for one of the view that is on top.
    void PlayReservedMovie()
    {
        if (reserveBattleBgMoviePath is not { } path || !IsStageOnTop)
            return;
        reserveBattleBgMoviePath = null;
        PlayMovie(path);
    }

    void SetBulkUI()
    {
        bulkBattleBadge.SetActive(Produce.IsFreeBulkBattle());
        expCampaignTag.Setup(isCheckCoin: true, isCheckTicket: true);
    }

    void ReleaseRankUp()
    {
        rankUpSuppression?.Dispose();
        rankUpSuppression = null;
    }

    /// <summary>Only the first show's answer tells how far the player has come. Until then, the panel that says so draws the eye.</summary>
    void WhenPlaying(CommonPushButton button, Action action) => button.OnClickUp.AddListener(() =>
    {
        if (Produce.IsRespondedFirstProduceStageStart)
            action();
        else
            coolTime.Show(isAnimation: true);
    });
}

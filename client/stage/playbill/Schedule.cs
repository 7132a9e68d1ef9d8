/*
 * Slides a panel in and out with one tween and fills its parts from ProduceEntity and the master
 * data. Open activates the node, plays the tween forward and blocks taps until it is done; Close
 * plays it backward, and the Rewound event then deactivates the node and publishes ClosedSchedule.
 * The field isOpened holds the wanted state, so that OnEnabled can resume a slide that was cut
 * short. While open, the panel claims the back key, which clicks closeButton.
 */
namespace Korvane.Town.Produce;

/// <summary>The panel that slides over the stage: how the shows go, and all stages to choose from.</summary>
public sealed class Schedule : Component
{
    public CommonPushButton closeButton = null!;
    public Tween tweenAnimation = null!;
    public Text playingText = null!;
    public StageReport report = null!;
    public StageFacts facts = null!;
    public BonusTotals bonusTotals = null!;
    public CommonPushButton bonusDetailButton = null!;
    public RemainingChallenge remainingChallenge = null!;
    public ChallengeSkipButton challengeSkipButton = null!;
    public StageList stageList = null!;

    bool isOpened;
    Hold? opening;

    static ProduceEntity Produce => EntityRepository.Get<ProduceEntity>();

    public void Open()
    {
        // Must come before the activation below, because OnEnabled reads it and would hide the
        // panel again if it were still false.
        isOpened = true;
        Node.SetActive(true);
        tweenAnimation.PlayForward();
        opening = this.BlockTaps();
        Refresh(isForceScrollTop: false, isUpdateStageList: true);
    }

    public void Close()
    {
        // A second tap on closeButton during the slide back ends here.
        if (!isOpened)
            return;
        TakeBackKey(false);
        isOpened = false;
        // Lifts the tap block when the panel is closed before the forward tween has finished.
        opening?.Dispose();
        tweenAnimation.PlayBackward();
    }

    public void Refresh(bool isForceScrollTop, bool isUpdateStageList)
    {
        if (MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(Produce.CurrentStageId) is not { } stage)
            return;
        playingText.Set(stage.Name);
        report.Refresh();
        facts.Setup(stage);
        bonusTotals.Refresh();
        remainingChallenge.Setup();
        challengeSkipButton.Setup();
        if (isUpdateStageList)
            stageList.Setup(stage, Produce.ClearedMaxStageNumber, ChallengeSkipButton.IsLiveSkip, isForceScrollTop);
    }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<StartProduce>(_ => FollowShow()).AddTo(this);
        Broker.Default.Subscribe<EndProduce>(_ => FollowShow()).AddTo(this);
        closeButton.OnClickUp.AddListener(Close);
        bonusDetailButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("TownProduceBonusDialog"));
        tweenAnimation.Done.AddListener(() => opening?.Dispose());
        tweenAnimation.Rewound.AddListener(OnClosed);
    }

    protected override void OnEnabled()
    {
        // The stage may have been covered before the panel had slid all the way.
        if (!isOpened)
            OnClosed();
        else
        {
            tweenAnimation.PlayForward();
            TakeBackKey(true);
        }
    }

    protected override void OnDisabled() => TakeBackKey(false);

    void TakeBackKey(bool takes) =>
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, takes, Node.GetAbove<Canvas>(), closeButton.Click));

    void FollowShow()
    {
        // A hidden panel can wait, since Open refreshes everything. In a visible one the list is
        // set up again just when the current stage has changed; otherwise the figures alone are
        // renewed.
        if (Node.ActiveInHierarchy)
            Refresh(isForceScrollTop: false, isUpdateStageList: Produce.CurrentStageId != stageList.SetupCurrentStageId);
    }

    void OnClosed()
    {
        Node.SetActive(false);
        Broker.Default.Publish(new ClosedSchedule());
    }
}

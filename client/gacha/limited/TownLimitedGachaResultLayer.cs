/*
 * Plays a draw's result from the turning crank to the revealed rewards, then returns to the top
 * screen. OnGachaExecuted resets the stage and starts executedTimeline; when that stops,
 * resultTimeline plays, and its ShowItem event starts ShowIcons. The routine and SkipAll both end
 * in ShowResultUI, which shows the tub and may give a notice. revealedCount and isEffectEnd carry
 * the progress, and the cells read them whenever they are filled. Properties.Result must be set
 * before the result message arrives.
 */
using Korvane.Town.Gacha.Result;
using Pellox.Town.LimitedGacha.Messages;

namespace Pellox.Town.LimitedGacha;

/// <summary>The crank turns, the lots come out one after the other, and the tub is shown as it now stands.</summary>
public sealed class TownLimitedGachaResultLayer : LimitedGachaLayerBase
{
    const string ShowItemEventId = "ShowItem";

    /// <summary>The churn is turned. It is played first, and lies over all the rest.</summary>
    public Timeline executedTimeline = null!;

    public Timeline resultTimeline = null!;
    public Node resultUI = null!;
    public InfiniteGridScroll scroll = null!;
    public Text resetText = null!;
    public CommonPushButton skipButton = null!;
    public CommonPushButton closeButton = null!;
    public float resulticonEffectIntervalTime = .08f;

    /// <summary>
    /// The one routine in progress, first the reveal and then the notice, so that Interrupt can
    /// stop either.
    /// </summary>
    Routine running = Routine.Ended;
    IDisposable? presenting;
    int revealedCount;
    bool isEffectEnd;

    protected override GachaSceneType GachaSceneType => GachaSceneType.Result;

    IGachaExecuteReward[] Rewards => Properties.Result?.Rewards ?? [];

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        contentRoot.SetActive(false);
        scroll.Fill<LimitedGachaResultCell>(cell => cell.Setup(Rewards[cell.Index], cell.Index < revealedCount, isEffectEnd));
        skipButton.OnClickUp.AddListener(SkipAll);
        closeButton.OnClickUp.AddListener(() => Close(isTopRefresh: true));
        OnBackKey(skipButton, SkipAll);
        OnBackKey(closeButton, () => Close(isTopRefresh: false));
        executedTimeline.Stopped.AddListener(PlayResultTimeline);
        On<ShowGachaResultMessage>(_ => OnGachaExecuted());
        Broker.Default.Subscribe<UITimelineMessage>(message =>
        {
            // Other timelines may send on this broker as well, so the owner is checked along with
            // the event.
            if (message.OwnerObject == resultTimeline.Node && message.IsMatchUIEvent(ShowItemEventId))
                running = RoutineRunner.Run(ShowIcons(), this);
        }).AddTo(this);
    }

    // A layer that is built anew shows its result as it was left.
    protected override void OnLayerAppearOnce()
    {
        if (!IsActiveScene)
            return;
        // Starting and skipping at once leads through the usual path to its end; the start resets
        // isEffectEnd, without which SkipAll could return early.
        OnGachaExecuted();
        SkipAll();
    }

    protected override void OnGachaExecuted()
    {
        // What is left of an earlier presentation is stopped first, so that its routine can't go
        // on counting in revealedCount.
        Interrupt();
        presenting = ClearTheStage();
        (Properties.GachaSceneType, revealedCount, isEffectEnd) = (GachaSceneType.Result, 0, false);
        contentRoot.SetActive(true);
        resultUI.SetActive(false);
        skipButton.Node.SetActive(true);
        scroll.Setup(Rewards.Length);
        scroll.ScrollToTop();
        churn.Setup(Properties.Result!.DetailModel);
        executedTimeline.Node.SetActive(true);
        executedTimeline.Play();
    }

    protected override void OnOutOfTermError() => Close(isTopRefresh: true);

    protected override void UpdateUI()
    {
        if (!isEffectEnd || Properties.Result is not { } result)
            return;
        ShowTub(result.DetailModel, result.IsReset);
        resetText.SetOrHide(result.HasStopped ? Rewards.Length : null);
    }

    void PlayResultTimeline()
    {
        executedTimeline.Node.SetActive(false);
        resultTimeline.Play();
    }

    IEnumerator ShowIcons()
    {
        // Counts in the field itself, so that a cell refilled by scrolling knows whether its
        // reward is out.
        for (; revealedCount < Rewards.Length; revealedCount++)
        {
            // The scroll comes first, since only a cell in the list can play its effect. Sounds
            // climb through nine steps and start over: indexes 0 to 8 use offsets 0 to 8, and
            // index 9 uses 0 again. A special reward has its own sound.
            scroll.ScrollToViewIndex(revealedCount);
            (scroll.GetCellList().Find(cell => cell.Index == revealedCount) as LimitedGachaResultCell)?.icon.PlayEffect();
            (Rewards[revealedCount].IsSpecial ? SeType.GachaLuckyBuff : SeType.GachaIconCount1 + revealedCount % 9).Play();
            yield return Wait.Seconds(resulticonEffectIntervalTime);
        }
        yield return Wait.While(() => scroll.GetCellList().Exists(cell => cell is LimitedGachaResultCell { icon.IsPlaying: true }));
        ShowResultUI();
    }

    void SkipAll()
    {
        if (isEffectEnd)
            return;
        FadeOutSounds();
        running.Stop();
        executedTimeline.Node.SetActive(false);
        resultTimeline.Stop();
        ShowResultUI();
    }

    void ShowResultUI()
    {
        (revealedCount, isEffectEnd) = (Rewards.Length, true);
        // Cells already filled are filled anew, as both fields have just changed.
        scroll.Refresh();
        skipButton.Node.SetActive(false);
        resultUI.SetActive(true);
        UpdateUI();
        presenting?.Dispose();
        running = RoutineRunner.Run(ShowNotification(), this);
    }

    IEnumerator ShowNotification()
    {
        yield return LetNewcomersIn();
        if (Properties.IsOpenResetOnece)
            yield break;
        // Used up even when neither case below applies, so later draws stay silent until the flag
        // is cleared.
        Properties.IsOpenResetOnece = true;
        if (Properties.Result is { IsReset: true })
            this.ShowLocalizedToast("tombola.reset.auto");
        else if (Properties.SelectDetailModel is { CanReset: true })
            OpemResetConfirm();
    }

    void Close(bool isTopRefresh)
    {
        if (!IsActiveScene)
            return;
        Interrupt();
        // The grid is emptied before the result goes, as its cells index into Rewards, which is
        // empty without one.
        scroll.Setup(0);
        Properties.Result = null;
        contentRoot.SetActive(false);
        TownBroker.Current.Publish(new ShowGachaTopMessage(isTopRefresh));
    }

    void Interrupt()
    {
        running.Stop();
        presenting?.Dispose();
    }
}

public sealed class LimitedGachaResultCell : InfiniteGridCell
{
    public GachaResultIcon icon = null!;

    public void Setup(IGachaExecuteReward reward, bool isRevealed, bool isEffectEnd)
    {
        icon.Setup(reward);
        if (isRevealed)
            icon.SkipEffect();
        if (isEffectEnd)
            icon.EnableIconInfo();
    }
}

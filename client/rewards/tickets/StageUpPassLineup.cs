/*
 * Shows the passes of one group, as a scrolling ladder or as one large ticket depending on
 * PassType. While the group has no PassList, Setup shows the loading indicator and requests the
 * details; an UpdatePassGroupMessage for the same group then runs Setup again. If a pass is
 * active, FollowUntil redraws the remaining time every minute and requests the passes again once
 * it has run out.
 */
namespace Korvane.Town.StageUpPass;

/// <summary>The tickets of one kind: a ladder of them, or a single one. It fetches them when the kind is first shown.</summary>
public sealed class StageUpPassLineup : Component
{
    public Text commentText = null!;
    public Text durationText = null!;
    public Node loadingIndicator = null!;
    public Node goNormalRoot = null!;
    public InfiniteGridScroll scroll = null!;
    public Text benefitCommentText = null!;
    public StageUpPassSpecial special = null!;

    /// <summary>
    /// Assigning a new timer disposes the one before, so at most one is running.
    /// </summary>
    readonly SerialDisposable nextChange = new();
    StageUpPassPassGroup? passGroup;

    public void Setup(StageUpPassPassGroup group)
    {
        // Must come first, since the request, the ladder and the cells read the group from this
        // field.
        passGroup = group;
        var (passes, isLadder) = (group.PassList, group.PassType == StageUpPassType.stage_up);
        commentText.Value = group.Description;
        durationText.Node.SetActive(group.HasEndAt);
        durationText.Format(LocalizationText.Get(group.is_extension_period ? "ClaimeAvailabilityPeriod" : "PurchaseAvailabilityPeriod"),
            group.EndAt);
        loadingIndicator.SetActive(passes is null);
        goNormalRoot.SetActive(passes is not null && isLadder);
        // An empty list shows no ticket; the indicator is off by then, as the list has arrived.
        special.Node.SetActive(passes is [_, ..] && !isLadder);
        // Stops the timer of the previous group, which would otherwise go on redrawing over this
        // one.
        nextChange.Disposable = null;
        if (passes is null)
            RequestPasses();
        else if (isLadder)
            ShowLadder(passes);
        else if (passes is [var only, ..])
            special.Setup(group.PassType, only);
        // The first active pass sets the end to follow. If none is active, Find gives null, the
        // pattern fails and no timer starts.
        if (passes is not null && Array.Find(passes, pass => pass.is_pass_active) is { PassExpireAt: var end })
            FollowUntil(end);
    }

    protected override void OnCreated()
    {
        // Cells are filled only after ShowLadder has set up the scroll, when PassList is present.
        scroll.Fill<StageUpPassLineupCell>(cell => cell.Setup(passGroup!.PassList![cell.Index], passGroup));
        // Updates for other groups are ignored, and before the first Setup the null id matches
        // nothing.
        TownBroker.Current.Receive<UpdatePassGroupMessage>().Where(message => message.PassGroup.pass_group_id == passGroup?.pass_group_id)
            .Subscribe(message => Setup(message.PassGroup)).AddTo(this);
    }

    protected override void OnDestroyed() => nextChange.Dispose();

    void RequestPasses() => this.Send(new StageUpPassDetailRequest { pass_group_id = passGroup!.pass_group_id });

    // A ticket may run out under the player's eyes.
    void FollowUntil(DateTimeOffset end)
    {
        var next = ServerDateTime.Now.AddMinutes(1);
        // With 90 seconds left it fires after 60, and then, with 30 left, after 31. The extra
        // second makes sure that the strict comparison below finds the pass expired.
        nextChange.Disposable = ServerTimer.At(next < end ? next : end.AddSeconds(1), () =>
        {
            if (ServerDateTime.Now > end)
            {
                // The timer is not renewed here; the next Setup starts one if a pass is still
                // active.
                RequestPasses();
                return;
            }
            ShowTimeLeft();
            FollowUntil(end);
        });
    }

    void ShowTimeLeft()
    {
        // The special node is active only for a list with at least one pass, so index 0 exists.
        if (special.Node.ActiveSelf)
            special.Setup(passGroup!.PassType, passGroup.PassList![0]);
        else
            scroll.Refresh();
    }

    void ShowLadder(StageUpPassPass[] passes)
    {
        benefitCommentText.SetLocalizationKey(passGroup!.IsStageDown() ? "TownStageUpPassLayer-02" : "TownStageUpPassLayer-01");
        scroll.Setup(passes.Length);
        scroll.Refresh(isAllCell: true);
        // Starts at the first step that can be bought or is running: for a sold-out, a buyable and
        // a locked step that is index 1. FindIndex gives -1 if there is none, and Max turns that
        // into the first step.
        scroll.ScrollToViewIndex(Math.Max(0, Array.FindIndex(passes, pass => pass.is_allow_purchase || pass.is_pass_active)),
            isFitToTop: true);
    }
}

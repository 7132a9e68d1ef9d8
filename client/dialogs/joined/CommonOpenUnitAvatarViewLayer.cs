/*
 * Plays the entrance of each avatar in turn and, where Properties ask for it, has the server open
 * the unit and shows what came with it. MainRoutine goes through the avatars and leaves each to
 * OpenUnit. The routines and the view's callbacks meet in two flags: a wait sets its flag, then
 * OnClickNext clears isWaitingForNext or OnLayerResume clears isCovered, and the routine goes on.
 */
namespace Korvane.Common;

/// <summary>The entrance is on top again, and nothing is left to be shown over it.</summary>
public readonly record struct CloseAllDialogMessage;

/// <summary>Those who join the troupe enter one after the other. For those who came as stubs, it first asks the server.</summary>
public sealed class CommonOpenUnitAvatarViewLayer : ViewLayer<OpenUnitAvatarProperties>
{
    public OpenUnitAvatarAnimation avatarAnimation = null!;
    public CommonPushButton nextButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton toastSkipButton = null!;
    public float maxUnitInventoryDialogWait = 1;

    bool isWaitingForNext;
    bool isCovered;

    static bool AreViewsQueued => ComponentLocator.GetOrNull<ViewLayerQueue>()?.Any() == true;
    static bool IsTroupeFull => EntityRepository.Get<PlayerUnitEntity>().IsMaxUnitInventoryCount;

    protected override void InitializeOnce()
    {
        this.SuppressResumeResult();
        this.SuppressRankUp();
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        Broker.Default.Subscribe<OpenUnitAvatarAnimationPauseMessage>(_ => Node.SetState("prompting", true)).AddTo(this);
        nextButton.OnClickUp.AddListener(OnClickNext);
        closeButton.OnClickUp.AddListener(() => CloseView());
        toastSkipButton.OnClickUp.AddListener(() => ComponentLocator.GetOrNull<CommonToast>()?.ForceEndToast());
    }

    // Not on this object, which is switched off under the sheets that the routine opens.
    protected override void OnLayerAppearOnce() => RoutineRunner.Run(MainRoutine(), this);

    /// <summary>
    /// The flag is cleared before the early return, so WaitForReturn ends even while more views are
    /// queued; OpenUnit then looks at the queue itself and waits again. The message goes out only
    /// when the queue is empty.
    /// </summary>
    protected override void OnLayerResume()
    {
        isCovered = false;
        if (AreViewsQueued)
            return;
        Broker.Default.Publish(new CloseAllDialogMessage());
        toastSkipButton.Node.SetActive(this.IsShowingToast());
    }

    protected override void OnUpdate()
    {
        if (toastSkipButton.Node.ActiveSelf && !this.IsShowingToast())
            toastSkipButton.Node.SetActive(false);
    }

    protected override void OnLayerExit() => VoiceExtensions.Stop(-1);

    IEnumerator MainRoutine()
    {
        // A null array counts as an empty one, and OfType drops null entries.
        foreach (var avatar in (Properties.SubUnitAvatars ?? []).OfType<SubUnitAvatarData>())
        {
            // Play switches this node on, so an active node means that somebody is on stage and
            // the player has to press before the next one enters.
            if (avatarAnimation.Node.ActiveSelf)
                yield return WaitForNext();
            yield return OpenUnit(avatar);
        }
        Node.SetState("finished", true);
        // Nobody was let in, and the player has been told why.
        if (!avatarAnimation.Node.ActiveSelf)
            CloseViewWhenOnTop();
    }

    IEnumerator OpenUnit(SubUnitAvatarData avatar)
    {
        // Both holds end on each way out of the routine, the early yield breaks included.
        using var stills = this.SuppressStillNotice();
        using var offers = this.SuppressHotdeal();
        var (isUnitOnly, isSeen) = (Properties.IsUnitOnly, Properties.SeenIds.Contains(avatar.WearableSubUnitId));
        if (!Properties.IsRequestUnitOpen)
        {
            yield return avatarAnimation.Play(avatar, isUnitOnly, isSeen);
            yield break;
        }
        // With a full troupe the entrance is played without a request, and then the player is sent
        // to the view about the limit. If there is still no room on return, this avatar is given
        // up and MainRoutine goes on to the next.
        if (IsTroupeFull)
        {
            Node.SetState("outside", true);
            yield return avatarAnimation.Play(avatar, isUnitOnly, isSeen);
            yield return Wait.Seconds(maxUnitInventoryDialogWait);
            ViewDirector.Push("CommonUnitPossessionExceeded");
            yield return WaitForReturn();
            if (IsTroupeFull)
                yield break;
            // The stubs have just been shown, so the second Play starts after their part.
            isUnitOnly = true;
        }
        var request = this.Send(new UnitOpenUnitRequest { unit_id = avatar.WearableSubUnitId });
        yield return request.WaitUntilOver();
        // A failed request ends only this avatar's turn; the loop in MainRoutine continues.
        if (request is not { IsSuccess: true, Response: { } response })
            yield break;
        yield return Download(response.UpdatedItems, avatar);
        Node.SetState("outside", false);
        yield return avatarAnimation.Play(avatar, isUnitOnly, isSeen);
        // Let go before the received items are shown, while offers is held until the end. The
        // using disposes it once more on leaving, so a second Dispose has to be harmless.
        stills.Dispose();
        if (!response.UpdatedItems.HasReceivedItem())
            yield break;
        yield return WaitForNext();
        ItemDialogUtility.StartGetFlow(response.UpdatedItems, "received.title", "joined.brought", response.ConvertedItems);
        // One return may not be enough, as further views can be queued. It waits at least once,
        // then again for as long as the queue is not empty on return.
        do
            yield return WaitForReturn();
        while (AreViewsQueued);
    }

    static IEnumerator Download(ItemUpdatedItem[] items, SubUnitAvatarData avatar)
    {
        var wanted = items.Select(item => (item.id, item.ItemType));
        if (avatar.WearableSubUnit is { HasSkin: true } unit)
            wanted = wanted.Append((unit.Id, ItemType.sub_unit_fragment));
        // The flag turns the callback into something a routine can wait for. Play comes after
        // this, so the entrance does not start before the download has reported back.
        var isDone = false;
        ComponentLocator.Get<DownloadSpotView>().DownloadIfNeeded(wanted, () => isDone = true);
        yield return Wait.Until(() => isDone);
    }

    /// <summary>
    /// To be called directly after a view is opened: a resume that came before the flag is set
    /// would be lost, and the wait would not end.
    /// </summary>
    IEnumerator WaitForReturn()
    {
        isCovered = true;
        yield return Wait.Until(() => !isCovered);
    }

    IEnumerator WaitForNext()
    {
        isWaitingForNext = true;
        Node.SetState("prompting", true);
        yield return Wait.Until(() => !isWaitingForNext);
    }

    /// <summary>
    /// While the entrance runs, a press only moves it on to its next stage. Once it is complete, a
    /// press releases WaitForNext; after the last avatar nobody waits, and only the prompt goes
    /// away.
    /// </summary>
    void OnClickNext()
    {
        Node.SetState("prompting", false);
        if (!avatarAnimation.IsCompleted)
            avatarAnimation.Skip();
        else if (isWaitingForNext)
        {
            VoiceExtensions.Stop(-1);
            isWaitingForNext = false;
        }
    }
}

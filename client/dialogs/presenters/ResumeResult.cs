namespace Korvane.Common;

/// <summary>Reports the shows that were played while the player was away, or in a bulk run. A rank that they earned waits for it.</summary>
public sealed class ResumeResult : Presenter
{
    const string RemadeViewName = "CommonGetRewardDialog";
    const float DelayTimeShow = 0.5f;

    /// <summary>What was earned during a restart or a short break is paid without a word.</summary>
    const int ShortestAbsenceSeconds = 300;

    public ResumeResultContents contents = null!;
    public AvatarLargeMask avatarLarge = null!;

    readonly Holders suppressors = new();
    readonly RoutineSlot waiting = new();
    CommonItemListContent[] remakeContents = [];
    Hold? sameDay;

    public bool IsWaitUntilShow => waiting.IsRunning;

    bool MustWait => suppressors.Any || IsBattleScene || OnScreen is not (null or ResumeResult);

    static ProduceBatchBattleResult LastResult => EntityRepository.Get<ProduceEntity>().LastBatchBattleResult!;

    public override void OnClickClose()
    {
        VoiceExtensions.Stop(channel: -1);
        Disappear();
        avatarLarge.ClearTexture();
        ReturnWalletBar();
        Broker.Default.Publish(new PlayerRankUpSuppressMessage(this, IsSuppress: IsWaitUntilShow));
        Broker.Default.Publish(new TogglePauseForBgMovie(IsPause: false));
        Broker.Default.Publish(new HideResumeResultMessage());
        if (remakeContents.Length > 0)
            ViewDirector.Current.Push(RemadeViewName,
                new CommonGetRewardDialogProperties { Contents = remakeContents, IsShowWalletBar = true });
        Broker.Default.Publish(new CloseResumeResultMessage());
        RoutineRunner.Run(EndDayWhenAllIsRead(), this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        On<ResumeResultSuppressMessage>(message => suppressors.Set(message.Publisher, message.IsSuppress));
        On<UpdateProduceEntityMessage>(message =>
        {
            if (!message.HasBatchBattle || !message.IsBulk && LastResult.total_seconds < ShortestAbsenceSeconds)
                return;
            // After a night asleep the same answer also brings the new day, whose dialog ends everything else.
            sameDay ??= this.SuppressNextDay();
            waiting.Start(this, WaitUntilShow(message.IsBulk));
        });
    }

    IEnumerator WaitUntilShow(bool isBulk)
    {
        var blocker = ComponentLocator.Get<TapBlocker>();
        Broker.Default.Publish(new PlayerRankUpSuppressMessage(this, IsSuppress: true));
        do
        {
            // Whoever holds it back needs the player's clicks.
            blocker.Unblock(this);
            yield return Wait.While(() => MustWait);
            blocker.Block(this);
            yield return Wait.Until(() => IsStandbyView || MustWait);
            yield return Wait.Seconds(DelayTimeShow);
        }
        while (MustWait);
        blocker.Unblock(this);
        Show(LastResult, isBulk);
    }

    // What was remade on the way has a sheet of its own, and a new rank and an offer may have waited behind the report.
    IEnumerator EndDayWhenAllIsRead()
    {
        var (rank, offer) = (ComponentLocator.Get<RankUp>(), ComponentLocator.Get<Hotdeal>());
        yield return Wait.Until(() => ViewDirector.Current is { IsIdle: true, TopView.Name: not RemadeViewName }
            && OnScreen is null && !IsWaitUntilShow && !rank.IsStandbyShow && !offer.IsStandby);
        sameDay?.Dispose();
        sameDay = null;
    }

    void Show(ProduceBatchBattleResult result, bool isBulk)
    {
        Appear(isBulk ? VoicePlayType.None : VoicePlayType.ResumeResult);
        Node.SetState("bulk", isBulk);
        avatarLarge.SetupFavorite();
        BorrowWalletBar([new(ItemType.money)]);
        contents.Refresh(result);
        remakeContents = [.. result.remake_equipments.ToCommonItemListContent(), .. result.remake_items.ToCommonItemListContents()];
        Broker.Default.Publish(new TogglePauseForBgMovie(IsPause: true));
        Broker.Default.Publish(new ShowResumeResultMessage(isBulk));
    }
}

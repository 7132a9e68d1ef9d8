namespace Korvane.Common;

/// <summary>Presents new offers one after the other, when nothing else wants the screen, and any offer that the player asks for.</summary>
public sealed class Hotdeal : Presenter
{
    public HotdealContents contents = null!;
    public RankUp rankUpUI = null!;

    readonly List<int> showQueue = [];
    bool isManuallySuppress;
    bool isForceDequeue;

    /// <summary>The view below, while the offer has stepped aside for the shop.</summary>
    IView? resumeStandbyView;

    public bool IsShowing { get; private set; }
    public bool IsStandby => showQueue.Count > 0;
    public override bool CanClose => base.CanClose && !contents.IsProcessing;

    // What holds back a new rank (the day's greetings, the report of an absence) is no moment for an offer either.
    bool IsCalm => IsStandbyView && !isManuallySuppress && !IsBattleScene
        && rankUpUI is { IsStandbyShow: false, IsSuppress: false } && ComponentLocator.GetOrNull<ViewLayerQueue>() is null;

    /// <summary>An offer that is no longer held is passed over.</summary>
    public void Show(int id)
    {
        showQueue.Remove(id);
        if (EntityRepository.GetOrNull<HotdealEntity>()?.Hotdeals.FirstOrDefault(deal => deal.Id == id) is not { } offer)
            return;
        IsShowing = true;
        BorrowWalletBar(null);
        Appear();
        contents.Setup(offer, purchasedAction: OnClickClose);
    }

    public override void OnClickClose()
    {
        (IsShowing, isForceDequeue, resumeStandbyView) = (false, false, null);
        Disappear();
        ReturnWalletBar();
        if (!IsStandby)
            Broker.Default.Publish(new HideHotdealMessage());
    }

    public void ClearStandbyFlags() => (isForceDequeue, isManuallySuppress) = (true, false);

    protected override void OnCreated()
    {
        base.OnCreated();
        On<UpdateHotdealEntityMessage>(message => Enqueue(message.Id));
        On<OpenManuallyHotdealMessage>(message => Show(message.Id));
        On<SuppressHotdealMessage>(message => isManuallySuppress = message.IsSuppress);
        On<ForceAwakenHotdealMessage>(_ => ClearStandbyFlags());
        On<PreparationRebootMessage>(_ => showQueue.Clear());
        On<OpendChargeTopMessage>(_ => StepAside());
        On<ViewResume>(message => OnViewResume(message.View));
    }

    protected override void OnLateUpdate()
    {
        if (IsStandby && !IsShowing && OnScreen is null && (isForceDequeue || IsCalm))
            Show(showQueue[0]);
    }

    void Enqueue(int id)
    {
        if (!showQueue.Contains(id))
            showQueue.Add(id);
    }

    // Under the question about a purchase it simply stays where it is.
    void StepAside()
    {
        if (!IsShowing || ViewDirector.Current.TopView?.Name == ConsumptionConfirmProperties.ViewName)
            return;
        resumeStandbyView = ViewDirector.Current.TopView;
        Disappear();
    }

    void OnViewResume(BaseView view)
    {
        if (resumeStandbyView is null)
            return;
        if (view == resumeStandbyView)
        {
            resumeStandbyView = null;
            BorrowWalletBar(null);
            Appear();
        }
        else if (!ViewDirector.Current.Views.Contains(resumeStandbyView))
            OnClickClose();
    }
}

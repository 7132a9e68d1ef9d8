namespace Korvane.Tutorial;

/// <summary>
/// Lifts one real control above the cover and points at it. The control stays where it is in its tree and keeps its own action; it is
/// only sorted to the front, and only while the view in which it was asked for is on top and at rest.
/// </summary>
public sealed class TutorialGuideCanvas : Component
{
    public List<GuideTarget> targets = [];
    public TutorialGuideCover cover = null!;
    public GuideArrow arrow = null!;
    public TutorialMessageWindow messageWindow = null!;

    /// <summary>Between the cover and the arrow.</summary>
    public int liftedOrder = 2;

    /// <summary>How long a control may take to appear.</summary>
    public float patienceSeconds = 4;

    GuideTarget? focus;
    IView? focusView;
    Lift? lift;
    float searchedSeconds;

    /// <summary>The control that is lifted now.</summary>
    public Node? Target => lift?.Node;

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<FocusTutorialGuideMessage>(message => Focus(message.Id)).AddTo(this);
        Broker.Default.Subscribe<HideTutorialGuideMessage>(_ => focus = null).AddTo(this);
    }

    // Late, so that a click whose own action ends the focus is still heard.
    protected override void OnLateUpdate()
    {
        var isDue = focus is not null && cover.Covers(focusView);
        if (lift is not null && (!isDue || lift.Guide != focus || !lift.Node.ActiveInHierarchy))
            Release();
        if (isDue && lift is null)
            Search(focus!);

        cover.IsFocusGuide = focus is not null && cover.Covers(focusView);

        // What cannot be pressed yet is only shown.
        arrow.PointAt(messageWindow.IsOpen ? null : lift?.Node);
    }

    protected override void OnDisabled() => Release();

    void Focus(string id)
    {
        (focus, focusView, searchedSeconds) = (targets.Find(target => target.focusId == id), ViewDirector.Current.TopView, 0);
        if (focus is null)
            GiveUp(id);
    }

    void Search(GuideTarget guide)
    {
        if (guide.Find(ViewDirector.Current) is { } node)
        {
            lift = new(guide, node, liftedOrder, () => OnClick(guide));
            arrow.Say(guide.hint);
        }
        else if ((searchedSeconds += Time.UnscaledDelta) > patienceSeconds)
            GiveUp(guide.focusId);
    }

    void GiveUp(string id)
    {
        Log.Warning($"There is no control to point at for {id}.");
        focus = null;
        Broker.Default.Publish(new LostTutorialGuideMessage(id));
    }

    void OnClick(GuideTarget guide)
    {
        if (focus == guide)
            focus = null;
        Broker.Default.Publish(new ClickTutorialGuideMessage(guide.focusId));
    }

    void Release()
    {
        lift?.Dispose();
        lift = null;
    }

    sealed class Lift : IDisposable
    {
        readonly Canvas canvas;
        readonly CommonHoldButton? holdButton;
        readonly IDisposable? clicks;

        public Lift(GuideTarget guide, Node node, int order, Action onClick)
        {
            (Guide, Node) = (guide, node);
            canvas = node.Add(new Canvas { Layer = SortingLayer.TutorialTop, Order = order });

            // A long press would open something else, so every press counts as a click.
            holdButton = node.GetBelow<CommonHoldButton>() is { Enabled: true } own ? own : null;
            holdButton?.Enabled = false;
            clicks = (holdButton?.Button ?? node.GetBelow<CommonPushButton>())?.OnClickUp.Subscribe(_ =>
            {
                holdButton?.OnClicked.Invoke();
                onClick();
            });
        }

        public GuideTarget Guide { get; }
        public Node Node { get; }

        public void Dispose()
        {
            clicks?.Dispose();
            canvas.Destroy();
            holdButton?.Enabled = true;
        }
    }
}

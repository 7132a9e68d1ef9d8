namespace Korvane.Tutorial.Sequences;

/// <summary>Something that must hold for a sequence to play. A test changes nothing, and is false where it cannot be made.</summary>
public abstract class BaseCondition
{
    readonly CompositeDisposable subscriptions = [];

    protected TutorialAfterSignupType TutorialType { get; private set; }

    protected static IView? TopView => ViewDirector.Current.TopView;

    public abstract bool IsMeetCondition();

    public void Initialize(TutorialAfterSignupType tutorialType)
    {
        TutorialType = tutorialType;
        Initialize();
    }

    public virtual void Cleanup() => subscriptions.Clear();

    protected static void Trigger() => Broker.Default.Publish(new TriggerCheckConditionsMessage());

    protected virtual void Initialize() { }

    /// <summary>Until the clean-up.</summary>
    protected void Watch(IDisposable subscription) => subscriptions.Add(subscription);

    protected void On<TMessage>(Action<TMessage> handler) => Watch(Broker.Default.Subscribe(handler));
}

/// <summary>Holds from a moment that only a message tells of.</summary>
public abstract class MomentCondition : BaseCondition
{
    bool hasCome;

    public override bool IsMeetCondition() => hasCome;

    public override void Cleanup()
    {
        base.Cleanup();
        hasCome = false;
    }

    protected void Set(bool holds, bool triggers = true)
    {
        hasCome = holds;
        if (holds && triggers)
            Trigger();
    }
}

namespace Korvane.Tutorial.Sequences;

/// <summary>One step of a sequence. It is started, done and ended; a sequence that stops ends all of its events once more.</summary>
public abstract class BaseEvent
{
    /// <summary>It waits until this view is on top; and a sequence that begins on that view begins here.</summary>
    public string startPointViewName = "";

    readonly CompositeDisposable subscriptions = [];

    protected TutorialAfterSignupType TutorialType { get; private set; }

    public void OnStart(TutorialAfterSignupType tutorialType) => TutorialType = tutorialType;

    /// <summary>The event is complete when this ends.</summary>
    public abstract IEnumerator OnDoing();

    public virtual void OnEnd() => subscriptions.Clear();

    protected static void Publish<T>(T message) where T : notnull => Broker.Default.Publish(message);

    /// <summary>Until the next event.</summary>
    protected static void HoldTaps() => Publish(new SetTapBlockMessage(IsEnable: true));

    /// <summary>The bag of the view on top, if it is the expected one.</summary>
    protected T? Expect<T>() where T : Properties
    {
        if (ViewDirector.Current.TopView?.Properties is T bag)
            return bag;

        Log.Warning($"{GetType().Name} is passed over, since it does not belong on {ViewDirector.Current.TopView?.Name}.");
        return null;
    }

    /// <summary>Listens from the call on, so that an answer given at once is not missed.</summary>
    /// <param name="isHopeless">Ends the sequence. By default that is the end of the view that is on top now.</param>
    protected IEnumerator Hear<TMessage>(Broker broker, Func<TMessage, bool>? isMeant = null, Func<bool>? isHopeless = null)
    {
        var (isEnd, view) = (false, ViewDirector.Current.TopView);
        subscriptions.Add(broker.Subscribe<TMessage>(message => isEnd |= isMeant?.Invoke(message) ?? true));
        isHopeless ??= () => view?.State == ViewState.Terminated;
        return Listen();

        IEnumerator Listen()
        {
            yield return Wait.Until(() => isEnd || isHopeless());
            if (!isEnd)
                Publish(new TutorialSequenceStuckMessage());
        }
    }

    /// <summary>Has the server record the sequence as finished.</summary>
    protected IEnumerator RequestProgress()
    {
        var request = ComponentLocator.Get<TutorialSequenceManager>()
            .Send(new PlayerTutorialProgressRequest { tutorial_id = (int)TutorialType });
        yield return request.WaitUntilOver();
        if (!request.IsSuccess)
            Publish(new TutorialSequenceStuckMessage());
    }
}

/// <summary>An event that is over as soon as it has acted.</summary>
public abstract class InstantEvent : BaseEvent
{
    public sealed override IEnumerator OnDoing()
    {
        Act();
        yield break;
    }

    protected abstract void Act();
}

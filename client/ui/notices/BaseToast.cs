namespace Pellox.Common;

public class BaseToastParamter
{
    /// <summary>A request is dropped while one with the same id is shown or waits; 0 is no id.</summary>
    public int UniqueId { get; set; }
}

public enum ToastState { Standby, In, Show, Out }

/// <summary>Shows its requests one after the other: each comes in, stays a while and leaves. Between them it is unseen.</summary>
public abstract class BaseToast<T> : Component where T : BaseToastParamter
{
    /// <summary>Those with the two tags below make it come and go.</summary>
    [Below] public List<Tween> tweenAnimations = [];

    public string inAnimationId = "in";
    public string outAnimationId = "out";
    public float waitSeconds = 3;

    readonly Queue<T> queue = [];
    T? currentItem;

    public ToastState CurrentState { get; private set; }
    public bool IsStandby => CurrentState == ToastState.Standby;

    /// <summary>For how many seconds the present one has stood.</summary>
    public float Timer { get; private set; }

    public bool IsAnimationPlaying => tweenAnimations.Exists(static tween => tween.IsPlaying);

    public virtual void RequestDisplay(T item)
    {
        if (item.UniqueId != 0 && Holds(item.UniqueId))
            return;
        queue.Enqueue(item);
        if (IsStandby)
            SetupNext();
    }

    /// <summary>Whether one with this id is shown or waits.</summary>
    public bool Holds(int uniqueId)
    {
        foreach (var waiting in queue)
        {
            if (waiting.UniqueId == uniqueId)
                return true;
        }
        return currentItem?.UniqueId == uniqueId;
    }

    /// <summary>Goes on to the next one at once.</summary>
    public void Skip()
    {
        if (!IsStandby)
            SetupNext();
    }

    /// <summary>Sends away the present one, if it has stood long enough to be seen and is what the caller means.</summary>
    public void Dismiss(Predicate<T> isMeant)
    {
        if (CurrentState == ToastState.Show && isMeant(currentItem!))
            Out();
    }

    public void ForceClear()
    {
        queue.Clear();
        SetupNext();
    }

    public void In()
    {
        (CurrentState, Timer, Node.IsConcealed) = (ToastState.In, 0, false);
        Play(inAnimationId, SeType.OpenParameterBox);
    }

    public void Out()
    {
        CurrentState = ToastState.Out;
        Play(outAnimationId, SeType.CloseParameterBox);
    }

    /// <summary>Whether a click, wherever it lands, puts the present one away now. It still does what it was meant for.</summary>
    public virtual bool CheckSkip() => false;

    /// <summary>Fills the widget.</summary>
    protected abstract void Setup(T item);

    protected virtual void OnStandby() { }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<PreparationScreenTransition>(_ => StayOutOfBackdrop()).AddTo(this);
        if (IsStandby)
            SetupNext();
    }

    protected override void OnUpdate()
    {
        if (Input.Primary.Phase == PointerPhase.Ended && CheckSkip())
            Skip();
        if (IsStandby || IsAnimationPlaying)
            return;
        if (CurrentState == ToastState.In)
            CurrentState = ToastState.Show;
        else if (CurrentState == ToastState.Out)
            SetupNext();
        else if ((Timer += Time.UnscaledDelta) >= waitSeconds)
            Out();
    }

    // A popup keeps a picture of this frame behind it, in which the toast would stand for as long as the popup does.
    void StayOutOfBackdrop()
    {
        if (IsStandby)
            return;
        Node.IsConcealed = true;
        RoutineRunner.Run(ComeBack(), this);

        IEnumerator ComeBack()
        {
            yield return null;
            Node.IsConcealed = IsStandby;
        }
    }

    void SetupNext()
    {
        tweenAnimations.FindAll(static tween => tween.IsPlaying).ForEach(static tween => tween.SkipAnimation());
        if (queue.TryDequeue(out currentItem))
        {
            Setup(currentItem);
            In();
            return;
        }
        (CurrentState, Node.IsConcealed) = (ToastState.Standby, true);
        OnStandby();
    }

    void Play(string tag, SeType sound)
    {
        foreach (var tween in tweenAnimations.Where(tween => tween.AnimationTags.Contains(tag)))
            tween.PlayAnimation();
        UISounds.Play(sound);
    }
}

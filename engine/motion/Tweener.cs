namespace Korvane.Engine;

public enum LoopType { Restart, Yoyo, Incremental }

/// <summary>
/// A motion made by code (see <see cref="Tweens"/>). It plays from the next tween phase, also while its target is hidden, and is dropped
/// without a callback when its target is destroyed.
/// </summary>
public abstract class Tweener : WaitCondition, IDisposable, IDestructible
{
    public const int Endless = -1;

    static readonly List<Tweener> Playing = [];

    Action? onStep, onComplete, onRewound;
    Clock clock;
    bool autoKill = true;
    bool hasStarted;
    bool isListed;
    bool isKilled;

    private protected Tweener(object? target)
    {
        Target = target;
        Play();
    }

    public object? Target { get; }
    public float Delay { get; private set; }
    public int Loops { get; private set; } = 1;
    public bool IsPlaying { get => field && !IsDestroyed; private set; }
    public bool IsBackward { get; private set; }
    public bool IsComplete { get; private set; }
    public bool IsDestroyed => isKilled || Target is IDestructible { IsDestroyed: true };

    /// <summary>Seconds since the beginning, the delay included.</summary>
    public double Elapsed { get; private set; }

    /// <summary>The length of one pass.</summary>
    public abstract float Duration { get; }

    /// <summary>Delay and all passes.</summary>
    public float Length => Loops == Endless ? float.PositiveInfinity : Delay + Duration * Loops;

    public override bool KeepWaiting => IsPlaying;

    private protected LoopType LoopType { get; private set; }
    private protected Func<float, float>? Curve { get; private set; }
    private protected Ease Ease { get; private set; }

    public Tweener SetDelay(float seconds) => With(Delay = Math.Max(0, seconds));
    public Tweener SetEase(Ease ease) => With(Ease = ease);
    public Tweener SetEase(Func<float, float> curve) => With(Curve = curve);
    public Tweener SetLoops(int loops, LoopType type = LoopType.Restart) =>
        With((Loops, LoopType) = (loops < 0 ? Endless : Math.Max(1, loops), type));
    public Tweener SetUnscaled(bool unscaled = true) => With(clock = unscaled ? Clock.Unscaled : Clock.Scaled);

    /// <summary>Keeps it after its end, to be restarted or played backward.</summary>
    public Tweener Keep() => With(autoKill = false);

    public Tweener OnStep(Action callback) => With(onStep = callback);
    public Tweener OnComplete(Action callback) => With(onComplete = callback);
    public Tweener OnRewound(Action callback) => With(onRewound = callback);

    public Tweener Pause() => With(IsPlaying = false);

    /// <summary>Goes on forward from where it stands.</summary>
    public void Play() => Run(backward: false);

    public void PlayBackward() => Run(backward: true);

    /// <summary>Jumps to the first start values and plays, delay included.</summary>
    public void Restart()
    {
        Reset();
        Play();
    }

    /// <summary>Jumps to the start values and pauses.</summary>
    public void Rewind()
    {
        Reset();
        if (!IsDestroyed)
            Guard.Run(onRewound, Target);
    }

    /// <summary>Jumps to the end values and reports the end, but no step and no callback inside a sequence.</summary>
    public void Complete()
    {
        if (IsDestroyed || IsComplete || Loops == Endless)
            return;
        Seek(Length, withCallbacks: false);
        Finish();
    }

    public void Kill(bool complete = false)
    {
        if (complete)
            Complete();
        isKilled = true;
    }

    void IDisposable.Dispose() => Kill();

    internal static void StepAll()
    {
        for (int i = 0, count = Playing.Count; i < count; i++)
        {
            var tweener = Playing[i];
            try
            {
                if (tweener.IsPlaying)
                    tweener.Step();
            }
            catch (Exception exception)
            {
                tweener.Kill();
                Log.Error($"A tween of {tweener.Target} failed.", exception);
            }
        }
        Playing.RemoveAll(static tweener => !(tweener.isListed = tweener.IsPlaying));
    }

    internal static void KillAll() => Playing.ForEach(static tweener => tweener.Kill());

    /// <summary>It allocates nothing, since a drag may ask in every frame.</summary>
    internal static void KillAllOf(object target, bool complete)
    {
        for (int i = 0, count = Playing.Count; i < count; i++)
        {
            if (Playing[i].Target == target)
                Playing[i].Kill(complete);
        }
    }

    /// <summary>Shows the state at <paramref name="time"/>, for its own clock or for the sequence that it is a part of.</summary>
    internal void Seek(double time, bool withCallbacks)
    {
        var passesBefore = PassesAt(Elapsed);
        Elapsed = Math.Clamp(time, 0, Length);
        if (IsDestroyed || (time < Delay && !hasStarted))
            return;
        hasStarted = true;

        var passes = PassesAt(Elapsed);
        var isOver = time >= Length;
        var pass = isOver ? Loops - 1 : passes;
        var share = isOver ? 1 : Duration <= 0 ? 0 : (float)Math.Max(0, (Elapsed - Delay) / Duration - pass);
        Show(LoopType == LoopType.Yoyo && pass % 2 == 1 ? 1 - share : share, pass, withCallbacks);
        if (withCallbacks && passes > passesBefore)
            Guard.Run(onStep, Target);
    }

    /// <summary>The same for a part of a sequence, which reports its own end only when that is played through.</summary>
    internal void SeekAsPart(double time, bool withCallbacks)
    {
        if (time >= Length ? IsComplete : time < 0 && Elapsed == 0 && !IsComplete)
            return;
        Seek(time, withCallbacks);
        IsComplete = time >= Length;
        if (IsComplete && withCallbacks && !IsDestroyed)
            Guard.Run(onComplete, Target);
    }

    private protected abstract void Show(float share, int pass, bool withCallbacks);

    private protected virtual void OnReset() { }

    Tweener With<T>(T _) => this;

    int PassesAt(double time) => Duration <= 0 ? 0 : (int)Math.Max(0, (time - Delay) / Duration + 1e-6);

    void Reset()
    {
        (IsPlaying, IsComplete) = (false, false);
        if (hasStarted)
            Seek(-1, withCallbacks: false);
        Elapsed = 0;
        OnReset();
    }

    void Run(bool backward)
    {
        if (IsDestroyed || (IsComplete && !backward))
            return;
        (IsPlaying, IsBackward, IsComplete) = (true, backward, false);
        if (!isListed)
            Playing.Add(this);
        isListed = true;
    }

    void Step()
    {
        var delta = clock == Clock.Scaled ? Time.Delta : Time.UnscaledDelta;
        if (IsBackward)
        {
            Seek(Elapsed - delta, withCallbacks: false);
            if (Elapsed <= Delay)
                Rewind();
            return;
        }
        Seek(Elapsed + delta, withCallbacks: true);
        if (IsPlaying && Elapsed >= Length)
            Finish();
    }

    void Finish()
    {
        (IsPlaying, IsComplete) = (false, true);
        Guard.Run(onComplete, Target);
        // The callback may have restarted it.
        isKilled |= autoKill && !IsPlaying;
    }
}

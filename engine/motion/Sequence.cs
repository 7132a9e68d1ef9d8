namespace Korvane.Engine;

/// <summary>Tweens, pauses and callbacks on one time line. A part takes its start value when the sequence first reaches it.</summary>
public sealed class Sequence(object? target = null) : Tweener(target)
{
    readonly List<(float At, Tweener Part)> parts = [];
    float duration;
    float lastStart;
    float shownTime;
    int shownPass;

    public override float Duration => duration;

    public Sequence Append(Tweener part) => Insert(lastStart = duration, part);

    /// <summary>Starts together with what was appended last.</summary>
    public Sequence Join(Tweener part) => Insert(lastStart, part);

    public Sequence Insert(float at, Tweener part)
    {
        if (part.Loops == Endless)
            throw new ArgumentException("An endless tween cannot be a part of a sequence.", nameof(part));
        parts.Insert(parts.FindLastIndex(other => other.At <= at) + 1, (at, part.Pause()));
        duration = Math.Max(duration, at + part.Length);
        return this;
    }

    public Sequence AppendInterval(float seconds)
    {
        lastStart = duration;
        duration += seconds;
        return this;
    }

    public Sequence AppendCallback(Action callback) => InsertCallback(lastStart = duration, callback);

    public Sequence InsertCallback(float at, Action callback) => Insert(at, Tweens.Progress(null, 0, static _ => { }).OnComplete(callback));

    private protected override void Show(float share, int pass, bool withCallbacks)
    {
        if (pass > shownPass && LoopType != LoopType.Yoyo)
        {
            ShowTime(duration, withCallbacks);
            OnReset();
        }
        shownPass = pass;
        ShowTime(share * duration, withCallbacks);
    }

    private protected override void OnReset()
    {
        ShowTime(-1, withCallbacks: false);
        shownPass = 0;
    }

    // Going back, later parts yield first, so that the earliest start value of a shared property wins.
    void ShowTime(float time, bool withCallbacks)
    {
        var backward = time < shownTime;
        shownTime = time;
        for (var i = 0; i < parts.Count && !IsDestroyed; i++)
        {
            var (at, part) = parts[backward ? parts.Count - 1 - i : i];
            part.SeekAsPart(time >= at + part.Length ? part.Length : time - at, withCallbacks && !backward);
        }
    }
}

namespace Korvane.Town.Battle;

/// <summary>A unit walks on from the Wings, and bows before it leaves. Its object then holds the state "gone".</summary>
public sealed class AvatarEntrance : Component
{
    /// <summary>What walks. It faces the other side, and turns round to leave.</summary>
    public Node walker = null!;

    /// <summary>Fades with the walker, but stays in its place.</summary>
    public Node plate = null!;

    public float walkDistance = 190;
    public float walkSeconds = .5f;
    public float bowSeconds = .8f;

    Tweener? motion;

    /// <inheritdoc cref="AvatarThumbnailActionAnimation.Gesture"/>
    public Action<string?, bool> Gesture { get; set; } = static (_, _) => { };

    /// <summary>From the beginning of its bow.</summary>
    public bool IsGone { get; private set; }

    /// <summary>Its place is free: it has turned to go.</summary>
    public bool HasMadeRoom => IsGone && (motion is not { IsPlaying: true } || motion.Elapsed >= bowSeconds);

    Tweener Entering => field ??= Tweens.Progress(this, walkSeconds, share => ShowAway(1 - share)).SetEase(Ease.OutSine)
        .OnComplete(() => Gesture(null, false)).Keep().Pause();

    Tweener Leaving => field ??= new Sequence(this)
        .AppendInterval(bowSeconds)
        .AppendCallback(TurnToGo)
        .Append(Tweens.Progress(this, walkSeconds, ShowAway).SetEase(Ease.InQuad))
        .OnComplete(() => walker.SetActive(false)).Keep().Pause();

    /// <summary>Is there, or gone, at once.</summary>
    public void Setup(bool isThere)
    {
        motion?.Pause();
        (IsGone, walker.Rect.Scale) = (!isThere, Vector2.One);
        walker.SetActive(isThere);
        ShowAway(isThere ? 0 : 1);
        Node.SetState("gone", IsGone);
    }

    /// <summary>Stays out of sight until <see cref="WalkOn"/>.</summary>
    public void WaitInWings() => ShowAway(1);

    public void WalkOn()
    {
        Setup(isThere: true);
        (motion = Entering).Restart();
        ShowAway(1);
        Gesture(Gestures.Walk, true);
    }

    public void BowOut()
    {
        if (IsGone)
            return;
        Setup(isThere: true);
        IsGone = true;
        (motion = Leaving).Restart();
        SeType.AvatarExit.Stack();
        Gesture(Gestures.Bow, false);
    }

    void TurnToGo()
    {
        walker.Rect.Scale = new(-1, 1);
        Node.SetState("gone", true);
        Gesture(Gestures.Walk, true);
    }

    void ShowAway(float share)
    {
        walker.Rect.Offset = new(-walkDistance * share, 0);
        (walker.Alpha, plate.Alpha) = (Math.Min(1, 2 - 2 * share), Math.Max(0, 1 - 3 * share));
    }
}

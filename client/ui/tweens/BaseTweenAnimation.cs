/*
 * Drives a value from start to end through Show, which each subclass turns into alpha, position or
 * scale. PlayAnimation drops the running tween and begins anew from share 0, so it does not resume
 * what StopAnimation paused.
 */
namespace Pellox.Common;

/// <summary>A tween between two absolute values that answers to tags. A placed <see cref="Tween"/> only displaces.</summary>
public abstract class BaseTweenAnimation : Component, IUIAnimation
{
    public float duration;
    public float delay;
    public Ease ease = Ease.Linear;
    public int loops = Tweener.Endless;

    Tweener? tween;

    [Main] public string[] AnimationTags { get; set; } = [];
    public string[] SkipAnimationTags { get; set; } = [];
    public LayoutEvent OnComplete { get; } = new();
    public bool ActsInInactive => false;
    public bool IsPlaying => tween is { IsPlaying: true };

    public void PlayAnimation()
    {
        Kill();
        // Puts the start value in place at once, so that it is also seen during the delay.
        Show(0);
        tween = Tweens.Progress(this, duration, Show).SetDelay(delay).SetEase(ease).SetLoops(loops).OnComplete(OnComplete.Invoke);
    }

    public void StopAnimation() => tween?.Pause();

    public void SkipAnimation() => tween?.Complete();

    public void Kill() => tween?.Kill();

    /// <summary>
    /// Share 0 stands for the start value and 1 for the end value.
    /// </summary>
    protected abstract void Show(float share);
}

/// <summary>Fades a graphic or a group; without either, its whole object.</summary>
public sealed class FadeTweenAnimation : BaseTweenAnimation
{
    public float from;
    public float to;
    public Graphic? graphic;
    public CanvasGroup? opacityGroup;

    protected override void Show(float share)
    {
        // A share beyond its ends would leave the valid alpha range: from 0 to 1, a share of 1.2
        // gives 1.2 and is held at 1.
        var alpha = Math.Clamp(float.Lerp(from, to, share), 0, 1);
        if (graphic is not null)
            graphic.Alpha = alpha;
        else if (opacityGroup is not null)
            opacityGroup.Alpha = alpha;
        else
            Node.Alpha = alpha;
    }
}

public sealed class MoveTweenAnimation : BaseTweenAnimation
{
    public Vector2 from;
    public Vector2 to;

    protected override void Show(float share) => Node.Rect.AnchoredPosition = Vector2.Lerp(from, to, share);
}

public sealed class ScaleTweenAnimation : BaseTweenAnimation
{
    public Vector2 from;
    public Vector2 to;

    protected override void Show(float share) => Node.Rect.Scale = Vector2.Lerp(from, to, share);
}

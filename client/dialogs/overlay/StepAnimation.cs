namespace Pellox.Common;

/// <summary>Moves its children by the same step, each a little later than the one before, for as long as it is shown.</summary>
public sealed class StepAnimation : Component
{
    public Vector2 move;
    public Curve? curve;
    public float time = 0.5f;
    public int loop = Tweener.Endless;
    public float delay = 0.1f;

    protected override void OnEnabled()
    {
        foreach (var (index, child) in Node.Children.Index())
        {
            Tweens.Progress(this, time, share => child.Rect.Offset = move * share)
                .SetEase(share => curve?.Evaluate(share) ?? share).SetLoops(loop).SetDelay(delay * index);
        }
    }

    protected override void OnDisabled() => Tweens.Kill(this);
}

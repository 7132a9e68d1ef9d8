namespace Pellox.Common;

/// <summary>A gauge made of one rectangle, whose width follows a value from 0 to 1.</summary>
public sealed class RectSlider : Component
{
    public Rect bar = null!;
    public float barWidth;

    Tweener? running;

    public float Value
    {
        get;
        set
        {
            running?.Kill();
            bar.Width = barWidth * (field = Math.Clamp(value, 0, 1));
        }
    }

    /// <summary><see cref="Value"/> changes when the bar has arrived.</summary>
    public void DoValue(float endValue, float duration)
    {
        running?.Kill();
        running = Tweens.FromTo(this, bar.Width ?? 0, barWidth * Math.Clamp(endValue, 0, 1), duration, width => bar.Width = width)
            .SetEase(Ease.OutQuad).OnComplete(() => Value = endValue);
    }
}

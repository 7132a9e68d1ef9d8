namespace Korvane.Common.GlobalMenu;

/// <summary>Turns a mark about its upright axis, rests, and turns it again.</summary>
public sealed class WatermarkAnimation : Component
{
    public Node watermark = null!;
    public float duration = 2;
    public float delay = 3;

    float seconds;

    protected override void OnUpdate()
    {
        seconds = (seconds + Time.Delta) % (delay + duration);
        var share = Math.Max(seconds - delay, 0) / duration;
        watermark.Rect.Scale = new(MathF.Cos(MathF.Tau * Ease.InOutQuad.At(share)), 1);
    }
}

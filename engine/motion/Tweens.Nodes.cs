using SkiaSharp;

namespace Korvane.Engine;

public static partial class Tweens
{
    static readonly Random Tremor = new();

    public static Tweener FadeTo(this Node node, float alpha, float seconds) =>
        To(node, () => node.Alpha, value => node.Alpha = value, alpha, seconds);

    /// <summary>Displaces it from where its layout puts it, y up; this costs no layout pass.</summary>
    public static Tweener ShiftTo(this Node node, Vector2 offset, float seconds) =>
        To(node, () => node.Rect.Offset, value => node.Rect.Offset = value, offset, seconds);

    public static Tweener ScaleTo(this Node node, float scale, float seconds) =>
        To(node, () => node.Rect.Scale, value => node.Rect.Scale = value, new Vector2(scale), seconds);

    public static Tweener TintTo(this Graphic graphic, SKColor color, float seconds) =>
        To(graphic, () => graphic.Color, value => graphic.Color = value, color, seconds);

    /// <summary>Jolts it about, ever less, and leaves it exactly where it was. A shake under way is ended first.</summary>
    /// <param name="vibrato">Jolts a second.</param>
    public static Tweener Shake(this Node node, float seconds, float strength, int vibrato = 10)
    {
        var shaker = node.GetOrAdd<Shaker>();
        Kill(shaker, complete: true);
        var (rest, jolts, angle) = (node.Rect.Offset, Math.Max(2, (int)(vibrato * seconds)), Tremor.NextSingle() * MathF.Tau);
        var points = new Vector2[jolts + 1];
        for (var i = 1; i < jolts; i++)
        {
            angle += MathF.PI * (0.5f + Tremor.NextSingle());
            points[i] = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * strength * (1 - (i - 1f) / jolts);
        }
        return Progress(shaker, seconds, share =>
        {
            var jolt = Math.Min((int)(share * jolts), jolts - 1);
            node.Rect.Offset = rest + Vector2.Lerp(points[jolt], points[jolt + 1], share * jolts - jolt);
        }).SetEase(Ease.Linear);
    }

    // The target of an object's shakes, which tells them from its other tweens.
    sealed class Shaker : Component;
}

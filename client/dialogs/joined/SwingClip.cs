namespace Korvane.Common;

/// <summary>Opens the leaf of a door about its pivot, as seen from the front.</summary>
public sealed class SwingClip : Clip
{
    public float Degrees { get; set; } = 82;

    protected override void OnShow(float share) =>
        Target?.Rect.Scale = new(MathF.Cos(float.DegreesToRadians(Degrees * Ease.OutQuad.At(share))), 1);
}

/*
 * Blends a node between two poses by handing both, with the eased share of the clip, to Pose.Show;
 * the derived clips only preset one alpha.
 */
namespace Korvane.Engine;

/// <summary>Moves its target between two poses, with the words of a placed <see cref="Tween"/>.</summary>
public class Animate : Clip
{
    public float? FromX { get; set; }
    public float? FromY { get; set; }
    public float? FromAlpha { get; set; }
    public float? FromScale { get; set; }
    public float? FromTurn { get; set; }
    public float? ToX { get; set; }
    public float? ToY { get; set; }
    public float? ToAlpha { get; set; }
    public float? ToScale { get; set; }
    public float? ToTurn { get; set; }
    public Ease Ease { get; set; }

    protected override void OnShow(float share)
    {
        // Both poses are built anew at each showing, so a changed property counts from the next
        // one.
        if (Target.OrNull() is { } node)
            Pose.Show(node, new(FromX, FromY, FromAlpha, FromScale, FromTurn), new(ToX, ToY, ToAlpha, ToScale, ToTurn), Ease.At(share));
    }
}

public sealed class FadeIn : Animate
{
    /// <summary>
    /// Only a preset: a value assigned after construction replaces it.
    /// </summary>
    public FadeIn() => FromAlpha = 0;
}

public sealed class FadeOut : Animate
{
    public FadeOut() => ToAlpha = 0;
}

using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A small picture that keeps its proportions. Without a size it follows the height of its button.</summary>
public class Icon : Graphic, IHasOwnSize
{
    [Main, AssetFolder("Built-in/Icons")] public virtual Sprite? Picture { get; set => Set(ref field, value); }

    public virtual Vector2 Measure(float width) => new(Rect.Width ?? Rect.Height ?? Math.Min(ControlSize.HeightAround(Node) * .82f, 58));

    protected internal override SKRect Extent(SKRect area) => Picture is null ? SKRect.Empty : area;

    protected internal override void Draw(Brush brush) => brush.DrawSprite(Picture!, Picture!.FittedTo(brush.Area), Color);
}

/// <summary>A pencil sign: a white picture, drawn in one colour and about as large as the letters beside it.</summary>
public sealed class Sign : Icon
{
    public Sign() => Color = Pigment.Ink;

    [Main, AssetFolder("Built-in/Signs")] public override Sprite? Picture { get => base.Picture; set => base.Picture = value; }

    public override Vector2 Measure(float width) => new(Rect.Width ?? Rect.Height ?? ControlSize.LettersIn(Node) * 1.1f);
}

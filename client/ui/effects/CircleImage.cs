using SkiaSharp;

namespace Pellox.Common;

/// <summary>Multiplies the graphic beside it with a soft disc.</summary>
public sealed class CircleImage() : MaterialEffect(Effects.Circle)
{
    public Graphic graphic = null!;
    public SKColor insideColor = SKColors.White;
    public SKColor outsideColor = SKColors.Black;
    public float brightness = 1;
    public float softness;
    public float scale = 1;

    /// <summary>The radii, as shares of the rectangle.</summary>
    public Vector2 size = new(0.5f);

    /// <summary>Makes it the largest true circle within the rectangle.</summary>
    public void SetSizeByAspect()
    {
        var sides = Vector2.Max(graphic.Rect.CanvasBounds.Size, Vector2.One);
        size = new Vector2(Math.Min(sides.X, sides.Y) / 2) / sides;
        Refresh();
    }

    public void Refresh()
    {
        Material.SetColor("_InsideColor", insideColor);
        Material.SetColor("_OutsideColor", outsideColor);
        Material.SetFloat("_Brightness", brightness);
        Material.SetFloat("_Softness", softness);
        Material.SetFloat("_Width", size.X * scale);
        Material.SetFloat("_Height", size.Y * scale);
        graphic.Material = Material;
    }

    protected override void OnCreated() => Refresh();
}

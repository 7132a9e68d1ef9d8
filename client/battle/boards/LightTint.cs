using SkiaSharp;

namespace Korvane.Town.Battle;

/// <summary>Gives graphics the colour of a performer's light.</summary>
public sealed class LightTint : Component
{
    public List<Graphic> graphics = [];

    /// <summary>In the order of <see cref="UnitElementType"/>, beginning with none.</summary>
    public SKColor[] colors = [];

    public void Show(UnitElementType light)
    {
        var color = colors[Math.Clamp(light - UnitElementType.none, 0, colors.Length - 1)];
        foreach (var graphic in graphics)
            graphic.Color = color.WithAlpha(graphic.Color.Alpha);
    }
}

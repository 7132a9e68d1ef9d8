using SkiaSharp;

namespace Korvane.Town.Battle;

/// <summary>Gives graphics the colour of a performer's light. Its lists are in the order of <see cref="UnitElementType"/>.</summary>
public sealed class LightTint : Component
{
    public List<Graphic> graphics = [];
    public SKColor[] colors = [];

    /// <summary>The share of white that is mixed in, for what flies before the night sky.</summary>
    public float paleness;

    /// <summary>What is too large to be tinted in every frame has a picture for each light.</summary>
    public Image? painted;

    [AssetFolder("Built-in/Art")] public Sprite[] paintings = [];

    public void Show(UnitElementType light)
    {
        var index = Math.Clamp(light - UnitElementType.none, 0, colors.Length - 1);
        painted?.Sprite = paintings[index];
        foreach (var graphic in graphics)
            graphic.Color = Tweens.Mix(colors[index], SKColors.White, paleness).WithAlpha(graphic.Color.Alpha);
    }
}

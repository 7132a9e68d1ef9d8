using SkiaSharp;

namespace Pellox.Views;

/// <summary>A picture whose blur and tint can change while it shows. A backdrop that stays as it is costs less as a veil.</summary>
public sealed class ScreenBlur : Component
{
    public Graphic targetImage = null!;
    public Image addColorImage = null!;

    readonly Material cloneMaterial = new(Effects.CaptureBlur);

    /// <summary>The tint that its layout gave it.</summary>
    public SKColor DefaultColor { get; private set; }

    public void SetFactorAndColorIntensity(float factor, float alpha) =>
        SetFactorAndColor(factor, addColorImage.Color.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * byte.MaxValue)));

    public void SetFactorAndColor(float factor, SKColor color)
    {
        cloneMaterial.SetFloat("_Factor", factor);
        addColorImage.Color = color;
    }

    protected override void OnCreated() => (targetImage.Material, DefaultColor) = (cloneMaterial, addColorImage.Color);
}

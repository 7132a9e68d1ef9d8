using SkiaSharp;

namespace Pellox.Common;

/// <summary>Dims everything drawn on and below its object. It remembers the colours that it finds at its first use.</summary>
public sealed class ColorAmount : Component
{
    Dictionary<Graphic, SKColor>? defaultColors;

    public float DefaultAmount { get; set; } = 0.784f;
    public float Amount { get; private set; } = 1;

    Dictionary<Graphic, SKColor> DefaultColors =>
        defaultColors ??= Node.GetAllBelow<Graphic>(includeInactive: true).ToDictionary(graphic => graphic, graphic => graphic.Color);

    public void SetAmount() => SetAmount(DefaultAmount);

    /// <summary>1 is the full colour, 0 black.</summary>
    public void SetAmount(float amount)
    {
        Amount = amount;
        foreach (var (graphic, color) in DefaultColors)
            graphic.Color = Tweens.Mix(SKColors.Black.WithAlpha(color.Alpha), color, Math.Clamp(amount, 0, 1));
    }

    /// <summary>Shows at the next <see cref="SetAmount(float)"/>.</summary>
    public void SetGraphicDefaultColor(Graphic graphic, SKColor color)
    {
        if (DefaultColors.ContainsKey(graphic))
            DefaultColors[graphic] = color;
        else
            Log.Error("対象のGraphicが存在しません。");
    }
}

using SkiaSharp;

namespace Pellox.Common;

/// <summary>The look of the next curtain.</summary>
/// <param name="ManualRising">It stays down after a scene change until somebody raises it.</param>
/// <param name="TextureName">A mask to fade to the colour with, in place of the stage curtain.</param>
public sealed record FadeParameters(SKColor CurtainColor, bool ManualRising = false, string? TextureName = null)
{
    public FadeParameters() : this(SKColors.Black) { }
}

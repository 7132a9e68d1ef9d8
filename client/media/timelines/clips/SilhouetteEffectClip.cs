/*
 * Hands the clip's settings to the effect along with its share as the amount, and announces the
 * timeline when it is renewed.
 */
using SkiaSharp;

namespace Pellox.Timelines;

/// <summary>Takes the <see cref="SilhouetteEffect"/> on its target from nothing to its full amount.</summary>
public sealed class SilhouetteEffectClip : Clip
{
    public float Cutoff { get; set; }
    public SKColor FromColor { get; set; } = SKColors.White;
    public SKColor ToColor { get; set; } = SKColors.White;
    public float EulerAngles { get; set; }
    public SilhouetteState SilhouetteState { get; set; }

    /// <summary>
    /// Only the track's leading clip publishes, so a track of three such clips sends one message,
    /// not three.
    /// </summary>
    protected override void OnRenewed()
    {
        if (Lead<SilhouetteEffectClip>() == this)
            Broker.Default.Publish(new SilhouetteEffectPlayMessage(Timeline));
    }

    protected override void OnShow(float share) => Target.OrNull()?.Get<SilhouetteEffect>()
        ?.UpdateMaterialProperty(new(Cutoff, FromColor, ToColor, EulerAngles, share, SilhouetteState));
}

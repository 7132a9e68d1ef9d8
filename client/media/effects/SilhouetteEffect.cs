/*
 * Passes the cutoff, colours, angle, amount and state to the silhouette material, then hands that
 * material to the image. The state goes in twice, as a float and as one of three shader keywords.
 */
using SkiaSharp;

namespace Pellox.Timelines;

public enum SilhouetteState { Enable = 0, Screen = 1, Disable = 2 }

/// <param name="EulerAngles">The direction in which the colours run, in degrees.</param>
public readonly record struct SilhouetteEffectMaterialPropertyInfo(
    float Cutoff, SKColor FromColor, SKColor ToColor, float EulerAngles, float Amount, SilhouetteState SilhouetteState);

/// <summary>Turns a picture into a coloured silhouette, or lays the colours over it as light.</summary>
public sealed class SilhouetteEffect() : MaterialEffect(Effects.Silhouette)
{
    /// <summary>
    /// Indexed by the number of the SilhouetteState, so the order must follow the enum.
    /// </summary>
    static readonly string[] Keywords = ["_SILHOUETTESTATE_ENABLE", "_SILHOUETTESTATE_SCREEN", "_SILHOUETTESTATE_DISABLE"];

    [Below] public Graphic silhouetteEffectImage = null!;

    public void UpdateMaterialProperty(in SilhouetteEffectMaterialPropertyInfo info)
    {
        Material.SetFloat("_Cutoff", info.Cutoff);
        Material.SetColor("_FromColor", info.FromColor);
        Material.SetColor("_ToColor", info.ToColor);
        Material.SetFloat("_EulerAngles", info.EulerAngles);
        Material.SetFloat("_Amount", info.Amount);
        Material.SetFloat("_SilhouetteState", (int)info.SilhouetteState);
        // Sets the other keywords off as well, or one from an earlier call would stay on. Screen,
        // which is 1, gives off, on, off.
        for (var state = 0; state < Keywords.Length; state++)
            Material.SetKeyword(Keywords[state], state == (int)info.SilhouetteState);
        silhouetteEffectImage.Material = Material;
    }
}

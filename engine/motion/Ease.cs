/*
 * Turns a share of time into a share of the way. At picks the curve: In holds the accelerating
 * formulas, from which the Out and InOut curves are mirrored, while elastic and bounce have their
 * own. Nothing is stored between calls.
 */
namespace Korvane.Engine;

/// <summary>How a motion spends its time. The first is the default everywhere.</summary>
public enum Ease
{
    OutQuad, Linear, InQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart,
    InSine, OutSine, InOutSine, InExpo, OutExpo, InOutExpo, InBack, OutBack, InOutBack, OutElastic, OutBounce,
}

public static class Easing
{
    /// <summary>
    /// Makes InBack dip below 0 first, about -0.088 at t = 0.5.
    /// </summary>
    const float Overshoot = 1.70158f;

    /// <summary>The share of the way after the share <paramref name="t"/> of the time; exactly 0 and 1 at the ends.</summary>
    public static float At(this Ease ease, float t) => t <= 0 ? 0 : t >= 1 ? 1 : ease switch
    {
        Ease.InQuad or Ease.InCubic or Ease.InQuart or Ease.InSine or Ease.InExpo or Ease.InBack => In(ease, t),
        Ease.OutQuad or Ease.OutCubic or Ease.OutQuart or Ease.OutSine or Ease.OutExpo or Ease.OutBack => 1 - In(ease, 1 - t),
        Ease.Linear => t,
        Ease.OutElastic => 1 + MathF.Pow(2, -10 * t) * MathF.Sin((10 * t - 0.75f) * MathF.Tau / 3),
        Ease.OutBounce => Bounce(t),
        _ => t < 0.5f ? In(ease, 2 * t) / 2 : 1 - In(ease, 2 - 2 * t) / 2,
    };

    /// <summary>
    /// The last case serves the Back curves. InOutQuad at 0.75 passes 0.5, gets 0.25, and At
    /// returns 0.875.
    /// </summary>
    static float In(Ease family, float t) => family switch
    {
        Ease.InQuad or Ease.OutQuad or Ease.InOutQuad => t * t,
        Ease.InCubic or Ease.OutCubic or Ease.InOutCubic => t * t * t,
        Ease.InQuart or Ease.OutQuart or Ease.InOutQuart => t * t * t * t,
        Ease.InSine or Ease.OutSine or Ease.InOutSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InExpo or Ease.OutExpo or Ease.InOutExpo => MathF.Pow(2, 10 * t - 10),
        _ => t * t * ((Overshoot + 1) * t - Overshoot),
    };

    static float Bounce(float t)
    {
        // Scales t itself, which the return relies on: 0.5 becomes 1.375, in the arc around 1.5,
        // giving 0.765625.
        var (apex, height) = (t *= 2.75f) switch
        {
            < 1 => (0, 0),
            < 2 => (1.5f, 0.75f),
            < 2.5f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        return (t - apex) * (t - apex) + height;
    }
}

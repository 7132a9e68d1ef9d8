/*
 * Runs the blur through its own tween and leaves the fade to the fader, both over the same time.
 */
namespace Pellox.Development;

/// <summary>Works the blur and the fade that no screen uses at present.</summary>
public sealed class GalleryVeils : Component
{
    const float Seconds = .6f, FullBlur = 6, FullTint = .4f;

    public ScreenBlur blur = null!;
    public Fader fader = null!;

    public void Blur(bool isOn)
    {
        // Otherwise an older tween would go on writing to the same blur.
        Tweens.Kill(blur);
        // Half way, the blur is 3 and the tint .2.
        Tweens.FromTo(blur, isOn ? 0 : 1, isOn ? 1 : 0, Seconds,
            share => blur.SetFactorAndColorIntensity(FullBlur * share, FullTint * share));
    }

    public void Fade(bool isOn)
    {
        if (isOn)
            fader.FadeOut(Seconds);
        else
            fader.FadeIn(Seconds);
    }
}

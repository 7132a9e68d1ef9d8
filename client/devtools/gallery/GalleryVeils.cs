using Korvane.Tutorial;

namespace Pellox.Development;

/// <summary>Works the blur, the fade and the folding menu that no screen uses at present.</summary>
public sealed class GalleryVeils : Component
{
    const float Seconds = .6f, FullBlur = 6, FullTint = .4f;

    public ScreenBlur blur = null!;
    public Fader fader = null!;
    public TutorialSwitchMenuButtons menu = null!;
    public CommonPushButton menuToggle = null!;
    public CommonPushButton homeToggle = null!;

    public void Blur(bool isOn)
    {
        Tweens.Kill(blur);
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

    protected override void OnStart()
    {
        menuToggle.OnClickUp.AddListener(SwitchMenu);
        homeToggle.OnClickUp.AddListener(SwitchMenu);
        homeToggle.SetStateOn(true);
        SwitchMenu();
    }

    void SwitchMenu() => menu.DoSwitch(menuToggle.IsOn, homeToggle.IsOn);
}

namespace Pellox.Common;

/// <summary>The entrance of the short "click to close": a shade comes up, and two lines run in from either side and grow thin.</summary>
public sealed class CommonTouchCloseButtonShortAnimation : Component
{
    const float Thick = 3, Thin = 1, Seconds = 1.2f;

    public Rect lineLeftToRight = null!;
    public Rect lineRightToLeft = null!;
    public Node gradient = null!;

    protected override void OnEnabled()
    {
        Show(0);
        Tweens.Progress(this, Seconds, share => Show(share * Seconds)).SetEase(Ease.Linear);
    }

    protected override void OnDisabled() => Tweens.Kill(this);

    void Show(float time)
    {
        var thickness = float.Lerp(Thick, Thin, Share(from: .7f, seconds: .5f));
        gradient.Alpha = Share(from: 0, seconds: .5f);
        (lineLeftToRight.Width, lineLeftToRight.Height) = (400 * Share(from: 0, seconds: .7f), thickness);
        (lineRightToLeft.Width, lineRightToLeft.Height) = (230 * Share(from: .2f, seconds: .5f), thickness);

        float Share(float from, float seconds) => 1 - MathF.Pow(1 - Math.Clamp((time - from) / seconds, 0, 1), 2);
    }
}

using SkiaSharp;

namespace Pellox.Common;

/// <summary>Takes the graphic beside it from one colour to another, for events of a layout to call.</summary>
public sealed class ColorTweenWrapper : Component
{
    public Graphic image = null!;
    public SKColor fromColor = SKColors.White;
    public SKColor toColor = SKColors.White;
    public float duration;
    public float delay;
    public bool ignoreTimeScale;
    public Ease ease;
    public int loops;
    public LoopType loopType;
    public string id = "";

    public void TweenColor(SKColor from, SKColor to)
    {
        // An earlier tween that outlasted this one would have the last word.
        Tweens.Kill(this);
        image.Color = from;
        Tweens.Progress(this, duration, share => image.Color = Tweens.Mix(from, to, share))
            .SetUnscaled(ignoreTimeScale).SetDelay(delay).SetEase(ease).SetLoops(loops, loopType);
    }

    public void Restart() => TweenColor(fromColor, toColor);

    public void PlayBackwards() => TweenColor(toColor, fromColor);

    public void RestartById(string tweenId)
    {
        if (tweenId == id)
            Restart();
    }

    public void PlayBackwardsById(string tweenId)
    {
        if (tweenId == id)
            PlayBackwards();
    }

    protected override void OnCreated() => image.Color = fromColor;
}

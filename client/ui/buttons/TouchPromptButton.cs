/*
 * Fades the effect node in and then pulses it while the component is enabled; the two sealed types
 * add nothing to this.
 */
namespace Pellox.Common;

/// <summary>"Click anywhere": a button over the whole screen, whose words fade in and then pulse.</summary>
public abstract class TouchPromptButton : BackKeyButton
{
    public Node effect = null!;
    public float seconds = 0.8f;
    public float faintest = 0.3f;

    public void PlayAnimation()
    {
        Clear();
        effect.Alpha = 0;
        // With the defaults alpha climbs from 0 to 1 in 0.8 s, then swings between 1 and 0.3, 1.6
        // s a round, until Clear kills it.
        effect.FadeTo(1, seconds).SetEase(Ease.Linear)
            .OnComplete(() => effect.FadeTo(faintest, seconds).SetEase(Ease.Linear).SetLoops(Tweener.Endless, LoopType.Yoyo));
    }

    public void Clear() => Tweens.Kill(effect);

    protected override void OnEnabled() => PlayAnimation();

    protected override void OnDisabled() => Clear();
}

public sealed class CommonTouchCloseButton : TouchPromptButton;

public sealed class CommonTouchNextButton : TouchPromptButton;

namespace Pellox.Scenario;

/// <summary>A title card. It comes, stays and goes, and a tap ends each of the three; or it plays a timeline to its end.</summary>
public sealed class Title : Component
{
    public Text title = null!;
    public Tween? inAnimation;
    public Tween? outAnimation;
    public Timeline? director;

    bool isSkipped;

    public void Set(string text, float waitDuration, Action onComplete)
    {
        title.Value = text;
        // Not on its own object, where a dialog over the scene would end the routine and leave the scene waiting.
        RoutineRunner.Run(Play(waitDuration, onComplete), this);
    }

    public void Skip() => isSkipped = true;

    IEnumerator Play(float waitDuration, Action onComplete)
    {
        if (inAnimation is not null)
        {
            yield return PlaySkippable(inAnimation);
            var until = Time.Scaled + waitDuration;
            yield return UnlessSkipped(() => Time.Scaled < until);
            if (outAnimation is not null)
                yield return PlaySkippable(outAnimation);
        }
        else if (director is not null)
        {
            var isDone = false;
            TimelinePlayer.PlayEffect(director, () => isDone = true);
            yield return Wait.Until(() => isDone);
        }
        onComplete();
        Node.Destroy();
    }

    IEnumerator PlaySkippable(Tween animation)
    {
        animation.PlayAnimation();
        yield return UnlessSkipped(() => animation.IsMoving);
        animation.SkipAnimation();
    }

    WaitCondition UnlessSkipped(Func<bool> lasts)
    {
        isSkipped = false;
        return Wait.While(() => !isSkipped && lasts());
    }
}

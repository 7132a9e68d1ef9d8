namespace Korvane.Engine;

/// <summary>An animation that screens play, stop, skip and wait for by tag.</summary>
public interface IUIAnimation
{
    string[] AnimationTags { get; }

    /// <summary>Playing one of these tags skips this animation.</summary>
    string[] SkipAnimationTags { get; }

    /// <summary>Whether it is found even while its object is hidden.</summary>
    bool ActsInInactive { get; }

    bool IsPlaying { get; }

    void PlayAnimation();
    void StopAnimation();

    /// <summary>Jumps to the end state.</summary>
    void SkipAnimation();
}

namespace Thandry.Services.View;

/// <summary>
/// Lets tags play the particles on and below its object. It counts as playing until it is stopped, so it must not carry a tag that a
/// view waits for.
/// </summary>
public sealed class UIParticleAnimation : Component, IUIAnimation
{
    [Below] public List<Particles> particles = [];

    [Main] public string[] AnimationTags { get; set; } = [];

    /// <summary>Stopping lets the particles run out instead of hiding them.</summary>
    public bool IsStopsSoftly { get; set; }

    public string[] SkipAnimationTags => [];
    public bool ActsInInactive => true;
    public bool IsPlaying { get; private set; } = true;

    public void PlayAnimation()
    {
        Node.SetActive(true);
        IsPlaying = true;
        foreach (var system in particles)
        {
            system.Clear();
            system.Play();
        }
    }

    public void StopAnimation()
    {
        if (IsStopsSoftly)
            particles.ForEach(static system => system.StopEmitting());
        else
            Node.SetActive(false);
        IsPlaying = false;
    }

    public void SkipAnimation() { }
}

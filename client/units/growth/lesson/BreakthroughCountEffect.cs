namespace Korvane.Town.Member.Lesson;

/// <summary>The rosette of one breakthrough. It is lit once that is reached, and can be pinned on before the player's eyes.</summary>
public sealed class BreakthroughCountEffect : Component
{
    public Timeline timeline = null!;
    public Node lightObject = null!;

    public void Setup(bool isBreakthrough, bool isAnimation)
    {
        lightObject.SetActive(isBreakthrough);
        if (isAnimation)
            timeline.Play();
    }
}

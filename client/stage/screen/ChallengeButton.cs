namespace Korvane.Town.Produce;

/// <summary>The way into the boss battle. It holds "spent" when no challenge is left.</summary>
public sealed class ChallengeButton : Component
{
    public CommonPushButton button = null!;
    public Text countText = null!;

    public CommonPushButton Button => button;

    /// <param name="count">None while it is not known.</param>
    public void Setup(int? count)
    {
        countText.SetOrHide(count);
        Node.SetState("spent", count < 1);
    }
}

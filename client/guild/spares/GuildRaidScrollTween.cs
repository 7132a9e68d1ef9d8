namespace Korvane.Town.Guild.GuildRaid;

/// <summary>A list that moves in, and is still while it is away.</summary>
public sealed class GuildRaidScrollTween : Component
{
    [Below] public List<Tween> tweens = [];

    public void SetActive(bool isActive)
    {
        Node.SetActive(isActive);
        tweens.ForEach(tween => tween.Enabled = isActive);
    }
}

namespace Korvane.Town.Guild.GuildRaid;

/// <summary>Squares of light that fly from a portrait.</summary>
public sealed class GuildRaidThumbnailAnimation : Component
{
    public Timeline mainSequence = null!;
    public Particles particle = null!;

    public void PlayAnimation()
    {
        mainSequence.Replay();
        particle.Play();
    }
}

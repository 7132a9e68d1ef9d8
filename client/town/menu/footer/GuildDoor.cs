namespace Korvane.Common.GlobalMenu;

/// <summary>Keeps the guild's door shut until guilds have opened and the player has the rank.</summary>
public sealed class GuildDoor : MenuComponent
{
    public CommonPushButton button = null!;
    public RankLock guildLock = null!;
    public BeforeGuildReleaseButton release = null!;

    /// <summary>Says why, if the door is shut.</summary>
    public bool Refuses() => release.Refuses() || guildLock.Refuses();

    protected override void OnCreated()
    {
        On<UpdatePlayerEntityMessage>(UpdateGuildLock);
        On<PlayerRankUpMessage>(UpdateGuildLock);
        UpdateGuildLock();
    }

    void UpdateGuildLock() => button.SetColor(!guildLock.Refresh() && release.IsGuildRelease);
}

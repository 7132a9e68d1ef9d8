namespace Korvane.Common.GlobalMenu;

/// <summary>Keeps the guild's door shut until guilds have opened and the player has the rank.</summary>
public sealed class GuildDoor : MenuComponent
{
    public CommonPushButton button = null!;
    public RankLock guildLock = null!;

    /// <summary>Without a date that can be read, guilds never open.</summary>
    public string guildReleaseAt = "";

    public bool IsGuildRelease => ServerDateTime.IsValidStartAtNotDefault(ServerDateTime.ParseOrDefault(guildReleaseAt));

    /// <summary>Says why, if the door is shut.</summary>
    public bool Refuses()
    {
        if (IsGuildRelease)
            return guildLock.Refuses();
        this.ShowLocalizedToast("menu.guild.soon");
        return true;
    }

    protected override void OnCreated()
    {
        On<UpdatePlayerEntityMessage>(UpdateGuildLock);
        On<PlayerRankUpMessage>(UpdateGuildLock);
        UpdateGuildLock();
    }

    void UpdateGuildLock() => button.SetColor(!guildLock.Refresh() && IsGuildRelease);
}

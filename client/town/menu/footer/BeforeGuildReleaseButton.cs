namespace Korvane.Common.GlobalMenu;

/// <summary>Stands in for the guild's door until the day on which guilds open.</summary>
public sealed class BeforeGuildReleaseButton : Component
{
    /// <summary>Without a date that can be read, guilds never open.</summary>
    public string guildReleaseAt = "2020-01-01T00:00:00+09:00";

    public string toastLocalization = "menu.guild.soon";

    public bool IsGuildRelease => ServerDateTime.IsValidStartAtNotDefault(ServerDateTime.ParseOrDefault(guildReleaseAt));

    /// <summary>Says so, if it is too early.</summary>
    public bool Refuses()
    {
        if (!IsGuildRelease)
            this.ShowLocalizedToast(toastLocalization);
        return !IsGuildRelease;
    }
}

namespace Korvane.Network.Entities;

/// <summary>The guilds that the last search proposed.</summary>
public sealed class GuildListEntity(GuildGuildSuggestion[] guilds) : Entity<GuildListEntity>
{
    public GuildGuildSuggestion[] Guilds => guilds;
}

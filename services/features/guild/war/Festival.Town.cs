/*
 * Looks up guilds, people and names for the rest of the festival, and gives a closed guild a
 * general name or an empty list instead of failing.
 */
namespace Korvane.Services;

// Who is in the town.
sealed partial class Festival
{
    public IReadOnlyList<Guild> Guilds => player.Guilds;
    /// <summary>
    /// Without a guild the role is member, so MayDare is false.
    /// </summary>
    public GuildMemberRoleType Role => player.Guild is null ? GuildMemberRoleType.member : player.Membership.Role;
    public bool MayDare => Role is GuildMemberRoleType.admin or GuildMemberRoleType.sub_admin;

    /// <summary>None for a guild that has closed since the draw.</summary>
    public Guild? GuildOf(int guildId) => player.Guilds.Find(guild => guild.Id == guildId);

    public Townsperson[] PeopleOf(int guildId) => [.. GuildOf(guildId)?.People ?? []];

    public string NameOf(int guildId) => (GuildOf(guildId)?.Name ?? new("A guild that has closed", "解散したギルド")).In(player.Language);

    public string NameOfSite(int siteId) => LocalizationText.In(player.Language, () => Tables.GvgSite.Row(siteId).Name);
}

/*
 * Switches between a guild's name and id and the view for a player without one.
 */
namespace Pellox.Common;

/// <summary>A player's guild, or that there is none.</summary>
public sealed class ProfileGuildInfo : Component
{
    public Node soloObj = null!;
    public Node guildObj = null!;
    public Text guildName = null!;
    public Text guildId = null!;

    public void Setup(GuildGuildBasicWithRole? guild)
    {
        // A guild object whose id is 0 counts as no guild, just as null does.
        var isMember = guild is { guild_id: not 0 };
        soloObj.SetActive(!isMember);
        guildObj.SetActive(isMember);
        guildName.Value = guild?.name ?? "";
        guildId.Set(guild?.guild_id);
    }
}

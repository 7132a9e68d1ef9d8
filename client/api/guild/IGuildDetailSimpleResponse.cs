/*
 * Lets the detail dialog read a guild through an interface, with the simple detail answer passing
 * its own fields straight through, uncopied.
 */
namespace Korvane.Network.Apis;

/// <summary>What the guild detail dialog shows.</summary>
public interface IGuildDetailSimpleResponse
{
    GuildGuildMember AdminMember { get; }
    GuildGuildInfo GuildInfo { get; }
    string GuildMessage { get; }
}

public partial class GuildDetailSimpleResponse : IGuildDetailSimpleResponse
{
    public GuildGuildMember AdminMember => admin_member;
    public GuildGuildInfo GuildInfo => guild;
    public string GuildMessage => guild_message;
}

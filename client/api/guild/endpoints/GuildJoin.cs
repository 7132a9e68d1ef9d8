/*
 * Asks to join a guild. OnFinishResponse uses guild_id_selected to mark the proposal and
 * is_join_guild to tell joining from requesting.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildJoinRequest : ApiRequest<GuildJoinRequest, GuildJoinResponse>
{
    public long guild_id;

    public override string GetPath => "/api/guild/join";
}

public sealed partial class GuildJoinResponse : ApiResponse<GuildJoinRequest, GuildJoinResponse>
{
    public GuildGuildBasicWithRole guild = new();
    public long guild_id_selected;
    public bool is_join_guild;
}

/*
 * Fetches the player's own guild, so the request needs no guild id. The answer gathers what a
 * guild screen starts from: level data, messages, raid overview, join settings, the number of
 * waiting requests and the role.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildInfoRequest : ApiRequest<GuildInfoRequest, GuildInfoResponse>
{
    public override string GetPath => "/api/guild/info";
}

public sealed partial class GuildInfoResponse : ApiResponse<GuildInfoRequest, GuildInfoResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GuildGuildInfo guild = new();
    public string guild_admin_name = "";
    public string guild_message = "";
    public GuildRaidOverview guild_raid = new();
    public bool is_guild_leveled_up;
    public bool is_sent_invite_chat_message_today;
    public int join_request_count;
    public GuildGuildJoinSetting join_settings = new();
    public GuildGuildBasicWithRole role = new();
}

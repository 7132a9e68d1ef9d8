/*
 * Fetches one guild by id with its member list and join settings; is_requested tells whether a
 * join request is already pending for it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildDetailRequest : ApiRequest<GuildDetailRequest, GuildDetailResponse>
{
    public long guild_id;

    public override string GetPath => "/api/guild/detail";
}

public sealed partial class GuildDetailResponse : ApiResponse<GuildDetailRequest, GuildDetailResponse>
{
    public GuildGuildInfo guild = new();
    public GuildGuildMember[] guild_members = [];
    public bool is_requested;
    public GuildGuildJoinSetting join_settings = new();
}

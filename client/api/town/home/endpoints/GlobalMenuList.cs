/*
 * Pairs the request to /api/global_menu/list with its answer, which carries event news, guild
 * member details and home adventures in arrays that start out empty.
 */
namespace Korvane.Network.Apis;

public sealed partial class GlobalMenuListRequest : ApiRequest<GlobalMenuListRequest, GlobalMenuListResponse>
{
    public override string GetPath => "/api/global_menu/list";
}

public sealed partial class GlobalMenuListResponse : ApiResponse<GlobalMenuListRequest, GlobalMenuListResponse>
{
    public GlobalMenuEventNews[] event_news = [];
    public GuildGuildMemberDetail[] guild_member_details = [];
    public GlobalMenuHomeAdventure[] home_adventures = [];
}

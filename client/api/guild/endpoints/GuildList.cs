/*
 * Fetches guild suggestions, leaving out the ids sent; an empty array excludes none.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildListRequest : ApiRequest<GuildListRequest, GuildListResponse>
{
    public long[] exclude_guild_ids = [];

    public override string GetPath => "/api/guild/list";
}

public sealed partial class GuildListResponse : ApiResponse<GuildListRequest, GuildListResponse>
{
    public GuildGuildSuggestion[] suggestions = [];
}

namespace Korvane.Network.Apis;

public sealed partial class GuildRaidRankingGuildListRequest
    : ApiRequest<GuildRaidRankingGuildListRequest, GuildRaidRankingGuildListResponse>
{
    public int from_rank;
    public int ranking_period;
    public int to_rank;

    public override string GetPath => "/api/guild_raid/ranking/guild/list";
}

public sealed partial class GuildRaidRankingGuildListResponse
    : ApiResponse<GuildRaidRankingGuildListRequest, GuildRaidRankingGuildListResponse>
{
    public GuildRaidGuildRankingInfo info = new();
    public int ranking_period;
    public GuildRaidGuildRankingEntity[] rankings = [];
}

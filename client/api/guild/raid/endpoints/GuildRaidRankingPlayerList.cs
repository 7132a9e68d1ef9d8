namespace Korvane.Network.Apis;

public sealed partial class GuildRaidRankingPlayerListRequest
    : ApiRequest<GuildRaidRankingPlayerListRequest, GuildRaidRankingPlayerListResponse>
{
    public int from_rank;
    public int ranking_period;
    public int to_rank;

    public override string GetPath => "/api/guild_raid/ranking/player/list";
}

public sealed partial class GuildRaidRankingPlayerListResponse
    : ApiResponse<GuildRaidRankingPlayerListRequest, GuildRaidRankingPlayerListResponse>
{
    public GuildRaidPlayerRankingInfo info = new();
    public int ranking_period;
    public GuildRaidPlayerRankingEntity[] rankings = [];
}

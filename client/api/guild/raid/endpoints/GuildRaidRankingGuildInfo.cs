namespace Korvane.Network.Apis;

public sealed partial class GuildRaidRankingGuildInfoRequest
    : ApiRequest<GuildRaidRankingGuildInfoRequest, GuildRaidRankingGuildInfoResponse>
{
    public int ranking_period;

    public override string GetPath => "/api/guild_raid/ranking/guild/info";
}

public sealed partial class GuildRaidRankingGuildInfoResponse
    : ApiResponse<GuildRaidRankingGuildInfoRequest, GuildRaidRankingGuildInfoResponse>
{
    public GuildRaidGuildRankingInfo info = new();
}

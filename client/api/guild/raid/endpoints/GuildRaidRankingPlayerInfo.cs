namespace Korvane.Network.Apis;

public sealed partial class GuildRaidRankingPlayerInfoRequest
    : ApiRequest<GuildRaidRankingPlayerInfoRequest, GuildRaidRankingPlayerInfoResponse>
{
    public int ranking_period;

    public override string GetPath => "/api/guild_raid/ranking/player/info";
}

public sealed partial class GuildRaidRankingPlayerInfoResponse
    : ApiResponse<GuildRaidRankingPlayerInfoRequest, GuildRaidRankingPlayerInfoResponse>
{
    public GuildRaidPlayerRankingInfo info = new();
}

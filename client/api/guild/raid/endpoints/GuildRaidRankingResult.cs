namespace Korvane.Network.Apis;

public sealed partial class GuildRaidRankingResultRequest : ApiRequest<GuildRaidRankingResultRequest, GuildRaidRankingResultResponse>
{
    public override string GetPath => "/api/guild_raid/ranking/result";
}

public sealed partial class GuildRaidRankingResultResponse : ApiResponse<GuildRaidRankingResultRequest, GuildRaidRankingResultResponse>
{
    public GuildRaidFinalizedRanking daily = new();
    public GuildRaidFinalizedRanking weekly = new();
}

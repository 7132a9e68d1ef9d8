namespace Korvane.Network.Apis;

public sealed partial class GuildRaidFinalizedRanking
{
    public GuildRaidRankingResult guild_ranking_result = new();
    public GuildRaidRankingResult player_ranking_result = new();
}

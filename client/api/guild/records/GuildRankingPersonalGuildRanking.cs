namespace Korvane.Network.Apis;

public sealed partial class GuildRankingPersonalGuildRanking
{
    public int guild_level;
    public int rank;
    public bool ranked_in;
    public long total_battle_point;
}

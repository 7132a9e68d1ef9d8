namespace Korvane.Network.Apis;

public sealed partial class GuildRaidPlayerRankingEntity : OtherPlayerRecord
{
    public string guild_name = "";
    public string player_name = "";
    public int player_rank;
    public int ranking;
    public long score;
}

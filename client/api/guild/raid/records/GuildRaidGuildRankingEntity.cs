namespace Korvane.Network.Apis;

public sealed partial class GuildRaidGuildRankingEntity
{
    public int guild_icon_background_id;
    public int guild_icon_id;
    public long guild_id;
    public string guild_name = "";
    public int guild_rank;
    public int ranking;
    public long score;
}

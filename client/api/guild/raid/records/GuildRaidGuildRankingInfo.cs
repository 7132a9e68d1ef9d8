namespace Korvane.Network.Apis;

public sealed partial class GuildRaidGuildRankingInfo
{
    public string guild_admin_name = "";
    public int guild_icon_background_id;
    public int guild_icon_id;
    public string guild_name = "";
    public int ranking;
    public long score;
}

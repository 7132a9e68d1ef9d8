namespace Korvane.Network.Apis;

public sealed partial class GuildRankingGuild
{
    public int current_member_number;
    public int guild_icon_background_id;
    public int guild_icon_id;
    public long guild_id;
    public int guild_level;
    public string guild_name = "";
}

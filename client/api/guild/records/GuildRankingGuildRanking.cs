namespace Korvane.Network.Apis;

public sealed partial class GuildRankingGuildRanking
{
    public int current_member_number;
    public int guild_icon_background_id;
    public int guild_icon_id;
    public long guild_id;
    public int guild_level;
    public string guild_name = "";
    public string invite_message = "";
    public int rank;
    public long total_battle_point;
}

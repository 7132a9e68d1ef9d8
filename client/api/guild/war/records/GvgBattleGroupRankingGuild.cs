namespace Korvane.Network.Apis;

public sealed partial class GvgBattleGroupRankingGuild
{
    public int guild_class_type;
    public int guild_icon_id;
    public long guild_id;
    public int guild_member_capacity;
    public string guild_name = "";
    public int guild_world_id;
    public bool is_guild_alive;
    public int number_of_guild_members;
    public int order;
    public int tour_point;
}

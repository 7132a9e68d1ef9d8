namespace Korvane.Network.Apis;

public sealed partial class GvgLeagueRanking
{
    public int battle_group_id;
    public int guild_class;
    public long guild_id;
    public string guild_name = "";
    public int guild_world_id;
    public int order;
    public int total_point;
}

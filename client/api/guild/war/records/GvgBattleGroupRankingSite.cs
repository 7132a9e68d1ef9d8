namespace Korvane.Network.Apis;

public sealed partial class GvgBattleGroupRankingSite
{
    public int gained_tour_point;
    public int guild_icon_id;
    public long guild_id;
    public string guild_name = "";
    public int guild_world_id;
    public bool is_guild_alive;
    public GvgOccupiedSiteCounter occupied_site_counter = new();
    public int order;
}

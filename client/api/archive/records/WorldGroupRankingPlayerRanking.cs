namespace Korvane.Network.Apis;

public sealed partial class WorldGroupRankingPlayerRanking
{
    public int avatar_id;
    public int emblem_id;
    public string guild_name = "";
    public bool is_lite_awakened;
    public string player_id = "";
    public string player_name = "";
    public int player_sub_unit_id;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int ranking;
    public long score;
    public long token_id;
    public int world_id;
}

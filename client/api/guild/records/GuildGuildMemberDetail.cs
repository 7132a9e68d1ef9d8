namespace Korvane.Network.Apis;

public sealed partial class GuildGuildMemberDetail
{
    public int current_stage_id;
    public long deck_total_battle_point;
    public int emblem_id;
    public int id;
    public string last_loggedin_at = "";
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public int role;
    public int world_id;
}

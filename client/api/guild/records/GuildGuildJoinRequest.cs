namespace Korvane.Network.Apis;

public sealed partial class GuildGuildJoinRequest
{
    public long deck_total_battle_point;
    public int join_request_id;
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public int world_id;
}

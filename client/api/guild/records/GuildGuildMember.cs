namespace Korvane.Network.Apis;

public sealed partial class GuildGuildMember
{
    public int id;
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public int role;
    public int world_id;
}

namespace Korvane.Network.Apis;

public sealed partial class GuildRaidAttackPlayer
{
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
}

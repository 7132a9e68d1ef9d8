namespace Korvane.Network.Apis;

public sealed partial class GuildGuildGift
{
    public int gift_id;
    public string guild_gift_expire_at = "";
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int receive_gift_id;
    public int world_id;
}

namespace Korvane.Network.Apis;

public sealed partial class GuildGuildInfo
{
    public int current_member_number;
    public int exp;
    public long guild_id;
    public int guild_raid_policy_id;
    public int icon_background_id;
    public int icon_id;
    public int interaction_policy_id;
    public int level;
    public string name = "";
}

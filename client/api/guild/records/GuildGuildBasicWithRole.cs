namespace Korvane.Network.Apis;

public sealed partial class GuildGuildBasicWithRole
{
    public long guild_id;
    public int icon_background_id;
    public int icon_id;
    public string name = "";
    public int role;
}

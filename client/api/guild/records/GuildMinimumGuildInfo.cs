namespace Korvane.Network.Apis;

public sealed partial class GuildMinimumGuildInfo
{
    public long guild_id;
    public string name = "";
}

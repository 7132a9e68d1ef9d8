namespace Korvane.Network.Apis;

public sealed partial class GuildRaidPlayerRankingInfo
{
    public int emblem_id;
    public string guild_name = "";
    public string player_name = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int ranking;
    public long score;
}

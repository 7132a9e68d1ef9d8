namespace Korvane.Network.Apis;

public sealed partial class GuildRaidPlayerRankingEntity
{
    public string guild_name = "";
    public string player_id = "";
    public string player_name = "";
    public int player_rank;
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int ranking;
    public long score;
    public int world_id;
}

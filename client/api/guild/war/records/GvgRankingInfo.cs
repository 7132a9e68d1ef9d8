namespace Korvane.Network.Apis;

public sealed partial class GvgRankingInfo
{
    public int guild_class;
    public int rank_in_guild_class;
    public int season_id;
    public int season_total_tour_point;
}

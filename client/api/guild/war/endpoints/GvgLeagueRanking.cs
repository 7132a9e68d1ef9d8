namespace Korvane.Network.Apis;

public sealed partial class GvgLeagueRankingRequest : ApiRequest<GvgLeagueRankingRequest, GvgLeagueRankingResponse>
{
    public int guild_class_group_type;
    public int universal_id;

    public override string GetPath => "/api/gvg/league_ranking";
}

public sealed partial class GvgLeagueRankingResponse : ApiResponse<GvgLeagueRankingRequest, GvgLeagueRankingResponse>
{
    public GvgLeagueRanking[] ranking = [];
}

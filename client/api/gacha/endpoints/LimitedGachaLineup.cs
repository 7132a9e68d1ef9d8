/*
 * Fetches the lineups of one limited gacha, each with its normal and pickup items and a flag for
 * the current one.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaLineupRequest : ApiRequest<LimitedGachaLineupRequest, LimitedGachaLineupResponse>
{
    public int limited_gacha_id;

    public override string GetPath => "/api/limited_gacha/lineup";
}

public sealed partial class LimitedGachaLineupResponse : ApiResponse<LimitedGachaLineupRequest, LimitedGachaLineupResponse>
{
    public LimitedGachaLineup[] lineups = [];
}

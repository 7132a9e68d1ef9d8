/*
 * Fetches the limited gachas in full detail with one call, so no menu group has to be chosen
 * first.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaListRequest : ApiRequest<LimitedGachaListRequest, LimitedGachaListResponse>
{
    public override string GetPath => "/api/limited_gacha/list";
}

public sealed partial class LimitedGachaListResponse : ApiResponse<LimitedGachaListRequest, LimitedGachaListResponse>
{
    public LimitedGachaDetail[] gacha_list = [];
}

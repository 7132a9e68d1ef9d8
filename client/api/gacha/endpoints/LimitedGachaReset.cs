/*
 * Resets one limited gacha and returns its detail afterwards, so the caller can refresh without
 * asking for the list again.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaResetRequest : ApiRequest<LimitedGachaResetRequest, LimitedGachaResetResponse>
{
    public int limited_gacha_id;

    public override string GetPath => "/api/limited_gacha/reset";
}

public sealed partial class LimitedGachaResetResponse : ApiResponse<LimitedGachaResetRequest, LimitedGachaResetResponse>
{
    public LimitedGachaDetail gacha_detail = new();
}

/*
 * Calls /api/stress/backstage/initialize without fields of its own and receives a box lunch id, a
 * sub unit id and the coins needed for a gauge extension.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressBackstageInitializeRequest
    : ApiRequest<StressBackstageInitializeRequest, StressBackstageInitializeResponse>
{
    public override string GetPath => "/api/stress/backstage/initialize";
}

public sealed partial class StressBackstageInitializeResponse
    : ApiResponse<StressBackstageInitializeRequest, StressBackstageInitializeResponse>
{
    public int box_lunch_id;
    public int need_coin_for_gauge_extend;
    public int sub_unit_id;
}

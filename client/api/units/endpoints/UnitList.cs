/*
 * Fetches the player's units as full records, with no parameters to filter or page them.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitListRequest : ApiRequest<UnitListRequest, UnitListResponse>
{
    public override string GetPath => "/api/unit/list";
}

public sealed partial class UnitListResponse : ApiResponse<UnitListRequest, UnitListResponse>
{
    public UnitPlayerSubUnit[] sub_units = [];
}

/*
 * Ties the path /api/unit/open/unit to one outgoing unit id and the changes that come back.
 * Request and response name each other as type arguments, so the request type alone settles which
 * response it gets.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitOpenUnitRequest : ApiRequest<UnitOpenUnitRequest, UnitOpenUnitResponse>
{
    public int unit_id;

    public override string GetPath => "/api/unit/open/unit";
}

public sealed partial class UnitOpenUnitResponse : ApiResponse<UnitOpenUnitRequest, UnitOpenUnitResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public SubUnitMissionListEntity[] sub_unit_missions = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_unit = new();
}

/*
 * Buys a sub-unit for the profile by its id and sends the current items along; the reply names a
 * sub-unit id again beside the changed items and achieved missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileSubUnitBuyRequest : ApiRequest<PlayerProfileSubUnitBuyRequest, PlayerProfileSubUnitBuyResponse>
{
    public ItemEntity[] current_item_info = [];
    public int sub_unit_id;

    public override string GetPath => "/api/player/profile_sub_unit/buy";
}

public sealed partial class PlayerProfileSubUnitBuyResponse : ApiResponse<PlayerProfileSubUnitBuyRequest, PlayerProfileSubUnitBuyResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int sub_unit_id;
    public ItemUpdatedItem[] updated_items = [];
}

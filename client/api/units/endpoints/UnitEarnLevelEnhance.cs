/*
 * Raises a unit's earn level with one kind of item, sending the present level along. The answer
 * returns an earn-produce record, not the full unit record that a breakthrough returns.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitEarnLevelEnhanceRequest : ApiRequest<UnitEarnLevelEnhanceRequest, UnitEarnLevelEnhanceResponse>
{
    public int current_earn_level;
    public int player_sub_unit_id;
    public ItemEntity use_item = new();

    public override string GetPath => "/api/unit/earn_level/enhance";
}

public sealed partial class UnitEarnLevelEnhanceResponse : ApiResponse<UnitEarnLevelEnhanceRequest, UnitEarnLevelEnhanceResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public UnitPlayerEarnProduceSubUnit player_earn_produce_sub_unit = new();
    public ItemUpdatedItem[] updated_items = [];
}

/*
 * Awakens one unit, sending the current item state with its id. The answer brings an earn-produce
 * record, a token id and an awaken count instead of a full unit record.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitAwakenRequest : ApiRequest<UnitAwakenRequest, UnitAwakenResponse>
{
    public ItemEntity current_item_info = new();
    public int player_sub_unit_id;

    public override string GetPath => "/api/unit/awaken";
}

public sealed partial class UnitAwakenResponse : ApiResponse<UnitAwakenRequest, UnitAwakenResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public UnitPlayerEarnProduceSubUnit player_earn_produce_sub_unit = new();
    public int sub_unit_awaken_count;
    public long token_id;
    public ItemUpdatedItem[] updated_items = [];
}

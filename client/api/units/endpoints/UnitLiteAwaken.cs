/*
 * Performs the lite awakening with the same request fields as UnitAwaken. Its answer holds the
 * earn-produce record, missions and items, but neither a token id nor an awaken count.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitLiteAwakenRequest : ApiRequest<UnitLiteAwakenRequest, UnitLiteAwakenResponse>
{
    public ItemEntity current_item_info = new();
    public int player_sub_unit_id;

    public override string GetPath => "/api/unit/lite_awaken";
}

public sealed partial class UnitLiteAwakenResponse : ApiResponse<UnitLiteAwakenRequest, UnitLiteAwakenResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public UnitPlayerEarnProduceSubUnit player_earn_produce_sub_unit = new();
    public ItemUpdatedItem[] updated_items = [];
}

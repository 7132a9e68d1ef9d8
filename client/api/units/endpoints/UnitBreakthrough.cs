/*
 * Raises a unit's breakthrough, sending its present count beside the items to use. The returned
 * unit matters for decks too, since HasSettableLinkUnit compares the breakthrough with a required
 * minimum.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBreakthroughRequest : ApiRequest<UnitBreakthroughRequest, UnitBreakthroughResponse>
{
    public int current_breakthrough_count;
    public int player_sub_unit_id;
    public ItemEntity[] use_items = [];

    public override string GetPath => "/api/unit/breakthrough";
}

public sealed partial class UnitBreakthroughResponse : ApiResponse<UnitBreakthroughRequest, UnitBreakthroughResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int link_skill_condition_unit_count;
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_unit = new();
}

/*
 * Sends an item to consume and the ids of the passive skills to forget for one sub-unit, and gets
 * back the changed sub-unit, items and missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitPassiveSkillForgetRequest : ApiRequest<UnitPassiveSkillForgetRequest, UnitPassiveSkillForgetResponse>
{
    public ItemEntity consume_item_info = new();
    /// <summary>
    /// A long here, while the lesson and training requests hold the same-named id as an int.
    /// </summary>
    public long player_sub_unit_id;
    public int[] target_passive_skill_ids = [];

    public override string GetPath => "/api/unit/passive_skill/forget";
}

public sealed partial class UnitPassiveSkillForgetResponse : ApiResponse<UnitPassiveSkillForgetRequest, UnitPassiveSkillForgetResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public UnitPlayerBreedSubUnit player_breed_sub_unit = new();
    public UnitPlayerSubUnit player_sub_unit = new();
    public ItemUpdatedItem[] updated_items = [];
}

/*
 * Sends a battle skill, its current level and the items to spend to /api/skill/level/up.
 * OnFinishResponse then passes the returned items and missions on to the entities.
 */
namespace Korvane.Network.Apis;

public sealed partial class SkillLevelUpRequest : ApiRequest<SkillLevelUpRequest, SkillLevelUpResponse>
{
    public int battle_skill_id;
    public int current_battle_skill_level;
    public ItemEntity[] use_items = [];

    public override string GetPath => "/api/skill/level/up";
}

public sealed partial class SkillLevelUpResponse : ApiResponse<SkillLevelUpRequest, SkillLevelUpResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemUpdatedItem[] updated_items = [];
}

/*
 * Searches both of a unit's lists of learning groups for the one that grants a battle skill level.
 * A 0 from here, passed to MemberSkillCellModel, means a row without a detail button.
 */
namespace Pellox.Common;

public static class MemberSkillUtility
{
    /// <summary>The group through which the unit learns that level of a battle skill, or 0.</summary>
    public static int GetBattleSkillLearningGroupId(BattleSkillLevelData skillLevel, int subUnitId)
    {
        var tables = MasterDataManager.Current;
        if (tables.SubUnit.FirstOrDefaultWithErrorLog(subUnitId) is not { } unit)
            return 0;
        int[] groupIds = [.. unit.ActiveSkillLearningGroupIds1, .. unit.ActiveSkillLearningGroupIds2];
        // Compares the id of the level row, not of the skill, so another level of the same skill
        // does not match.
        var detail = tables.BattleSkillLearningDetail
            .FirstOrDefault(row => groupIds.Contains(row.BattleSkillLearningGroupId) && row.BattleSkillLevel?.Id == skillLevel.Id);
        if (detail is null)
            Log.Error($"SubUnitData[{subUnitId}]に対してBattleSkillLevelData[{skillLevel.Id}]はアクティブスキル習得詳細に設定されているものではありません");
        return detail?.BattleSkillLearningGroupId ?? 0;
    }
}

/*
 * Finds the level row whose BattleSkillId and ToLevel equal this row's BattleSkillId and Level.
 * The match on ToLevel is exact, not a band test, and a miss is reported.
 */
namespace MasterData;

public sealed partial class BattleSkillLearningDetailData
{
    public BattleSkillLevelData? BattleSkillLevel =>
        field ??= Tables.BattleSkillLevel.FirstWith(row => (row.BattleSkillId, row.ToLevel), (BattleSkillId, Level))
        ?? DataFault.Report<BattleSkillLevelData>(
            $"{BattleSkillData.TableName}にbattle_skill_id:{BattleSkillId} と level{Level}のものが見つかりませんでした。");
}

/*
 * Follows the row's two ids to its skill and its group, each kept once found.
 */
namespace MasterData;

public sealed partial class PassiveSkillGroupLevelData
{
    public PassiveSkillData? PassiveSkill => field ??= Tables.PassiveSkill.FirstOrDefaultWithErrorLog(PassiveSkillId);

    public PassiveSkillGroupData? PassiveSkillGroup => field ??= Tables.PassiveSkillGroup.FirstOrDefaultWithErrorLog(PassiveSkillGroupId);
}

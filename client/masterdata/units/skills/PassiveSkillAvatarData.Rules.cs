/*
 * Resolves the row's skill id at the first access and keeps the skill found.
 */
namespace MasterData;

public sealed partial class PassiveSkillAvatarData
{
    public PassiveSkillData? PassiveSkill => field ??= Tables.PassiveSkill.FirstOrDefaultWithErrorLog(PassiveSkillId);
}

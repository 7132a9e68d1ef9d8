/*
 * Resolves PassiveSkillId to its row, kept once found.
 */
namespace MasterData;

public sealed partial class CharacterRankSkillEffectData
{
    public PassiveSkillData? PassiveSkill => field ??= Tables.PassiveSkill.FirstOrDefaultWithErrorLog(PassiveSkillId);
}

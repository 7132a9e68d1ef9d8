/*
 * Joins a passive skill to its effects, group level, talent and avatar rows by its own id, and
 * tells its kind from which of these rows exist.
 */
namespace MasterData;

public sealed partial class PassiveSkillData
{
    public PassiveSkillEffectData[] PassiveSkillEffects => field ??= Tables.PassiveSkillEffect.AllWith(row => row.PassiveSkillId, Id);

    /// <summary>
    /// A null is not kept by ??=, so a skill without such a row is searched for again at each
    /// access.
    /// </summary>
    public PassiveSkillGroupLevelData? PassiveSkillGroupLevel =>
        field ??= Tables.PassiveSkillGroupLevel.FirstWith(row => row.PassiveSkillId, Id);

    public TalentPassiveSkillData? TalentPassiveSkill => field ??= Tables.TalentPassiveSkill.FirstWith(row => row.PassiveSkillId, Id);

    public SubUnitAvatarPassiveSkillData? AvatarPassiveSkill =>
        field ??= Tables.SubUnitAvatarPassiveSkill.FirstWith(row => row.PassiveSkillId, Id);

    public bool IsTalentPassiveSkill => TalentPassiveSkill is not null;

    public bool IsAvatarPassiveSkill => AvatarPassiveSkill is not null;

    public bool IsNonLevelPassiveSkill => IsTalentPassiveSkill || IsAvatarPassiveSkill;

    /// <summary>
    /// One such effect is enough; a skill without effects gives false.
    /// </summary>
    public bool IsDeadUnitSkill => PassiveSkillEffects.Any(effect => effect.IsDeadUnitSkill());
}

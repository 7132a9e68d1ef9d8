/*
 * Follows a rank skill to its conditions and its effect.
 */
namespace MasterData;

public sealed partial class CharacterRankSkillData
{
    public CharacterRankConditionData? Condition1 => field ??= Tables.CharacterRankCondition.FirstOrDefaultWithErrorLog(ConditionId);

    /// <summary>
    /// 0 is tested before the lookup, so that a skill with one condition logs no error.
    /// </summary>
    public CharacterRankConditionData? Condition2 =>
        field ??= ConditionId2 == 0 ? null : Tables.CharacterRankCondition.FirstOrDefaultWithErrorLog(ConditionId2);

    /// <summary>
    /// One condition that has started is enough.
    /// </summary>
    public bool IsValid => Condition1 is { IsValid: true } || Condition2 is { IsValid: true };

    public CharacterRankSkillEffectData? SkillEffect =>
        field ??= Tables.CharacterRankSkillEffect.RequiredWith(row => row.CharacterRankSkillId, Id);
}

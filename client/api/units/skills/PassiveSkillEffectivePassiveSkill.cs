/*
 * Resolves the skill's id against the master data on first read and keeps what it finds, so id has
 * to be set before these properties are read.
 */
namespace Korvane.Network.Apis;

/// <summary>A passive skill that bears on the stage loop.</summary>
public partial class PassiveSkillEffectivePassiveSkill
{
    /// <summary>
    /// Keeps the sum once computed. Matching rows with Param1 of 0.05 and 0.1 give 15, and text
    /// that does not parse adds nothing.
    /// </summary>
    float? totalPercentage;

    /// <summary>
    /// A lookup that finds nothing is not kept, so the next read searches again.
    /// </summary>
    public PassiveSkillData? PassiveSkillData => field ??= MasterDataManager.Current.PassiveSkill.FirstOrDefaultWithErrorLog(id);

    public PassiveSkillAvatarData? PassiveSkillAvatarData =>
        field ??= MasterDataManager.Current.PassiveSkillAvatar.FirstOrDefault(row => row.PassiveSkillId == id);

    public SubUnitAvatarData? SubUnitAvatar =>
        PassiveSkillAvatarData is { } row ? MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(row.AvatarId) : null;

    /// <summary>Its bonus to experience.</summary>
    public float TotalPercentage => totalPercentage ??= MasterDataManager.Current.PassiveSkillEffect
        .Where(row => row.PassiveSkillId == id && (PassiveLogicType)row.LogicType == PassiveLogicType.produce_exp_up_rate)
        .Aggregate(0f, (total, row) => row.Param1.TryParseToFloat(out var rate) ? total + rate * 100 : total);
}

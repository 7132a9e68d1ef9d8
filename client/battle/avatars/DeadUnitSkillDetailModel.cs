/*
 * Finds the battle skill behind a performer's unique passive skill. The constructor checks the
 * breakthrough, follows the avatar to its passive skill, and passes that skill's effects to
 * GetBattleSkillLevel. If the check fails, both properties stay null and HasBattleSkill is false.
 */
namespace Korvane.Town.Battle;

/// <summary>The song that a performer sings on bowing out, if its own knack is awake and has one.</summary>
public sealed class DeadUnitSkillDetailModel
{
    public DeadUnitSkillDetailModel(int avatarId, int breakthrough)
    {
        if (avatarId == 0 || !IsActiveUniquePasssiveSkill(breakthrough))
            return;
        PassiveSkill = Tables.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatarId)?.WearableSubUnit?.UniquePassiveSkill;
        TargetBattleSkillLevel = GetBattleSkillLevel(PassiveSkill?.PassiveSkillEffects ?? []);
    }

    public PassiveSkillData? PassiveSkill { get; }
    public BattleSkillLevelData? TargetBattleSkillLevel { get; }
    public bool HasBattleSkill => TargetBattleSkillLevel is not null;

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// If the setting row is missing, the comparison with null yields false, so the skill counts as
    /// locked.
    /// </summary>
    public static bool IsActiveUniquePasssiveSkill(int breakthrough) => breakthrough >= Tables.BreakthroughUnlockFunctionSetting
        .RequiredWith(row => row.BreakthroughFunctionType, BreakthroughFunctionType.set_passive_skill_group)?.Breakthrough;

    public static BattleSkillLevelData? GetBattleSkillLevel(IEnumerable<PassiveSkillEffectData> effects)
    {
        // The first positive id wins: 0, 0, 31 gives 31. Without one, the search below runs with
        // 0.
        var songId = effects.Select(effect => effect.GetBattleSkillIdByDeadUnitSkill()).FirstOrDefault(id => id > 0);
        return Tables.BattleSkillLevel.FirstWith(row => row.BattleSkillId, songId);
    }
}

/*
 * Holds one pair of battle or passive skills with the cell models that the comparison draws. The
 * constructor used decides which pair of skill properties is filled, and the other pair stays
 * null. AfterSkillCellModel is built even for a forgotten passive skill, so check the change type
 * before showing it.
 */
namespace Korvane.Town.Breed;

/// <summary>One skill before and after: either an active or a passive one.</summary>
public sealed class TownBreedSkillCompareModel
{
    public TownBreedSkillCompareModel(BreedBattleSkillModel? before, BreedBattleSkillModel after, string headerKey, int subUnitId)
    {
        // The learning group depends on the unit as well as the level, which is why only this
        // constructor takes a subUnitId.
        MemberSkillCellModel Row(BattleSkillLevelData level) =>
            new(level, MemberSkillUtility.GetBattleSkillLearningGroupId(level, subUnitId));
        (BeforeBattleSkill, AfterBattleSkill, HeaderLocalizationKey) = (before, after, headerKey);
        (BeforeSkillCellModel, AfterSkillCellModel) = (before is null ? null : Row(before.BattleSkillLevel), Row(after.BattleSkillLevel));
    }

    public TownBreedSkillCompareModel(BreedPassiveSkillModel? before, BreedPassiveSkillModel after, string headerKey)
    {
        (BeforePassiveSkill, AfterPassiveSkill, HeaderLocalizationKey) = (before, after, headerKey);
        (BeforeSkillCellModel, AfterSkillCellModel) = (before is null ? null : new(before.PassiveSkillData), new(after.PassiveSkillData));
    }

    /// <summary>Empty for a row without a heading above it.</summary>
    public string HeaderLocalizationKey { get; }

    public BreedBattleSkillModel? BeforeBattleSkill { get; }
    public BreedBattleSkillModel? AfterBattleSkill { get; }
    public BreedPassiveSkillModel? BeforePassiveSkill { get; }
    public BreedPassiveSkillModel? AfterPassiveSkill { get; }
    public MemberSkillCellModel? BeforeSkillCellModel { get; }
    public MemberSkillCellModel AfterSkillCellModel { get; }
}

/// <summary>
/// Number counts through battle and passive rows together, as an index into the compare layer's
/// models.
/// </summary>
public readonly record struct SelectBreedSkillCellMessage(int Number);

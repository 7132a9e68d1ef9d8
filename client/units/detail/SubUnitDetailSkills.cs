/*
 * Builds the rows for a unit's active, passive and link skills from the master data. The three
 * public builders collect rows through Songs, Knack or Harmony, which also note what unlocks a
 * row, and Headed then puts the heading on the first. InDisplayOrder is shared with LinkUnitModel,
 * so a change to it also reorders the icons in the chorus.
 */
namespace Korvane.Town.Member;

/// <param name="TitleText">The heading above the row, if it has one.</param>
public sealed record SubUnitDetailSkillCellModel(MemberSkillCellModel MemberSkillCellModel, string TitleText = "", int SkillLevel = 1);

/// <summary>All that a kind of unit can learn, and what opens it.</summary>
public static class SubUnitDetailSkills
{
    public static SubUnitDetailSkillCellModel[] Active(SubUnitData unit) =>
    [
        .. Headed("TownMemberSubUnitDetailLayer-LearningActiveSkill1", Songs(unit.ActiveSkillLearningGroupIds1)),
        .. Headed("TownMemberSubUnitDetailLayer-LearningActiveSkill2", Songs(unit.ActiveSkillLearningGroupIds2)),
    ];

    public static SubUnitDetailSkillCellModel[] Passive(SubUnitData unit) =>
        [.. Headed("TownMemberSubUnitDetailLayer-19", unit.GetAllPassiveSkillData().Select(skill => Knack(unit, skill)))];

    /// <summary>
    /// Rows without a rarity lock come first; within both halves the Harmony's own order decides,
    /// then the higher level, then the id.
    /// </summary>
    public static SubUnitDetailSkillCellModel[] Link(SubUnitData unit) =>
        [.. Headed("TownMemberSubUnitDetailLayer-20", unit.LinkSkillSubUnits.InDisplayOrder(row => !row.HasLockRarity).Select(Harmony))];

    /// <summary>Those that count come first.</summary>
    public static IEnumerable<LinkSkillSubUnitData> InDisplayOrder(
        this IEnumerable<LinkSkillSubUnitData> rows, Func<LinkSkillSubUnitData, bool> counts) =>
        rows.OrderByDescending(counts).ThenBy(row => row.LinkSkill?.Order).ThenByDescending(row => row.Level)
            .ThenBy(row => row.LinkSkillId);

    /// <summary>
    /// The heading belongs to the first row, so a list without rows has no heading either. The row
    /// is copied with its title, not altered.
    /// </summary>
    static IEnumerable<SubUnitDetailSkillCellModel> Headed(string titleKey, IEnumerable<SubUnitDetailSkillCellModel> rows) =>
        rows.Select((row, index) => index == 0 ? row with { TitleText = LocalizationText.Get(titleKey) } : row);

    /// <summary>
    /// Keeps one row for each learning group, the one with the lowest level: a group with rows at
    /// levels 3 and 1 gives the row at 1. Rows with a weight below 1 or without skill data are
    /// dropped before grouping, so they cannot be that lowest row.
    /// </summary>
    static IEnumerable<SubUnitDetailSkillCellModel> Songs(int[] groupIds) => MasterDataManager.Current.BattleSkillLearningDetail
        .Where(row => row.Weight >= 1 && groupIds.Contains(row.BattleSkillLearningGroupId) && row.BattleSkillLevel is not null)
        .GroupBy(row => row.BattleSkillLearningGroupId)
        .Select(group => group.MinBy(row => row.Level)!)
        .OrderBy(row => row.Level)
        .Select(row => new SubUnitDetailSkillCellModel(new(row.BattleSkillLevel!, row.BattleSkillLearningGroupId), SkillLevel: row.Level));

    /// <summary>
    /// The unique passive skill is tested first and is locked by a breakthrough count, even if a
    /// costume grants it too. Otherwise the first avatar in the unit's list that grants the skill
    /// names the rarity. A skill that fits neither case gets no lock.
    /// </summary>
    static SubUnitDetailSkillCellModel Knack(SubUnitData unit, PassiveSkillData skill)
    {
        var row = new MemberSkillCellModel(skill);
        if (skill.Id == unit.UniquePassiveSkill?.Id)
        {
            var billing = UnitCharacter.UnlockedAt(BreakthroughFunctionType.set_passive_skill_group);
            row.SetLockSetting(CommonLock.LockType.UnitTrialCount, billing, isLockSkillIcon: false);
        }
        else if (Array.Find(unit.Avatars, avatar => avatar.AvatarPassiveSkills.Any(each => each.PassiveSkillId == skill.Id)) is { } costume)
            row.SetLockSetting(CommonLock.LockType.UnitRarity, costume.Rarity.ToName(), isLockSkillIcon: false);
        return new(row);
    }

    /// <summary>
    /// A row with a rarity lock names the rarity that opens it; others are left without a lock.
    /// </summary>
    static SubUnitDetailSkillCellModel Harmony(LinkSkillSubUnitData grant)
    {
        var row = new MemberSkillCellModel(grant) { IsFromUnitDetail = true };
        if (grant.HasLockRarity)
            row.SetLockSetting(CommonLock.LockType.UnitRarity, grant.Rarity.ToName(), isLockSkillIcon: false);
        return new(row);
    }
}

/*
 * Gathers what a skill row shows from battle, passive or link skill data, so that MemberSkillCell
 * need not know the source. Each constructor sets what its kind has and leaves the rest at the
 * defaults, such as no tags or a hidden level. Both battle constructors end in
 * DescribeBattleSkill. Lock settings and IsFromUnitDetail are not set by a constructor; a caller
 * adds them, and the lock must be in place before the cell's Setup copies it.
 */
namespace Pellox.Common;

public sealed class MemberSkillCellModel
{
    /// <param name="skillGroupId">The learning group whose levels the detail button lists; 0 for no button.</param>
    public MemberSkillCellModel(BattleSkillLevelData skillLevel, int skillGroupId) =>
        DescribeBattleSkill(skillLevel.BattleSkillId, skillLevel, skillLevel.MaxSp, skillGroupId);

    public MemberSkillCellModel(BattleSkillUnitBattleSkill skill, int skillGroupId)
    {
        // Takes the highest row that the unit's level has reached: with rows for levels 1, 5 and
        // 10, level 7 gives the row for 5. If none is reached the result is null, and text and
        // tags stay empty.
        var reached = MasterDataManager.Current.BattleSkillLevel
            .Where(row => row.BattleSkillId == skill.battle_skill_id && row.ToLevel <= skill.skill_level)
            .MaxBy(row => row.ToLevel);
        // The SP comes from the unit's own skill here, where the other battle constructor takes
        // the level row's MaxSp.
        DescribeBattleSkill(skill.battle_skill_id, reached, skill.sp, skillGroupId);
    }

    public MemberSkillCellModel(PassiveSkillData skill)
    {
        (IconType, SkillId, SkillName, EffectText) = (SkillIcon.Type.Passive, skill.Id, skill.Name, skill.Text);
        // Set before the early return, so that a passive without levels carries it too; such a
        // skill gets no group and no detail button.
        IsDeadUnitSkill = skill.IsDeadUnitSkill;
        if (skill.IsNonLevelPassiveSkill)
            return;
        // A missing group level gives 0, which also keeps the detail button off.
        SkillGroupId = skill.PassiveSkillGroupLevel?.PassiveSkillGroupId ?? 0;
        // A unit's own passive has no levels to list.
        IsActiveDetailButton =
            SkillGroupId != 0 && !MasterDataManager.Current.SubUnit.Any(unit => unit.PassiveSkillGroupId == SkillGroupId);
    }

    /// <summary>
    /// A null skill still makes a model, with id 0, empty texts and no detail button, so the row's
    /// body stays visible.
    /// </summary>
    public MemberSkillCellModel(LinkSkillData? skill) =>
        (IconType, SkillId, SkillName, EffectText, IsActiveDetailButton) =
        (SkillIcon.Type.LinkSkill, skill?.Id ?? 0, skill?.Name ?? "", skill?.Text ?? "", skill is not null);

    /// <summary>
    /// The highest level is the number of level rows, so five rows give 5; a missing link skill
    /// gives 0.
    /// </summary>
    public MemberSkillCellModel(LinkSkillSubUnitData unitSkill) : this(unitSkill.LinkSkill) =>
        (IsLevelVisible, Level, MaxLevel) = (true, unitSkill.Level, unitSkill.LinkSkill?.LinkSkillLevels.Length ?? 0);

    public SkillIcon.Type IconType { get; set; }
    public long SkillId { get; set; }
    public string SkillName { get; set; } = "";
    /// <summary>
    /// A learning group for battle skills and a passive group for passives; 0 means none.
    /// </summary>
    public int SkillGroupId { get; set; }
    public bool IsActiveDetailButton { get; set; }
    public string EffectText { get; set; } = "";
    public bool IsSpVisible { get; set; }
    public int Sp { get; set; }
    public bool IsLevelVisible { get; set; }
    public int Level { get; set; }
    public int MaxLevel { get; set; }
    public string[] Tags { get; set; } = [];
    public bool HasTag => Tags.Length > 0;
    public bool IsLock { get; set; }
    public CommonLock.LockType LockType { get; set; }
    public object? LockValue { get; set; }
    public bool IsLockSkillIcon { get; set; }

    /// <summary>It acts when its unit falls.</summary>
    public bool IsDeadUnitSkill { get; set; }

    public bool IsFromUnitDetail { get; set; }

    /// <summary>
    /// Turns the lock on for good as far as this method goes; the padlock on the icon is a separate
    /// choice from the lock on the row.
    /// </summary>
    public void SetLockSetting(CommonLock.LockType lockType, object? lockValue, bool isLockSkillIcon) =>
        (IsLock, LockType, LockValue, IsLockSkillIcon) = (true, lockType, lockValue, isLockSkillIcon);

    /// <summary>
    /// IconType is not set here and keeps its default, Battle. A group id of 0 leaves the detail
    /// button off, and a null level leaves the text and tags empty.
    /// </summary>
    void DescribeBattleSkill(long skillId, BattleSkillLevelData? level, int sp, int skillGroupId)
    {
        (SkillId, IsSpVisible, Sp, SkillGroupId, IsActiveDetailButton) = (skillId, true, sp, skillGroupId, skillGroupId > 0);
        SkillName = MasterDataManager.Current.BattleSkill.FirstOrDefaultWithErrorLog(skillId)?.Name ?? "";
        (EffectText, Tags) = (level?.BaseSkillEffectText ?? "", level?.LocalizedCharacteritics ?? []);
    }
}

/*
 * Fills both lists once, when the layer first appears, either from the one skill given in
 * Properties or from its unit. The forget button pushes the removal dialog. When that pops with an
 * updated unit, the unit replaces the one in Properties before the passive list is rebuilt, so the
 * list and the later button checks read the new state.
 */
namespace Korvane.Town.Member.Skill;

/// <summary>A unit's songs and knacks on two tabs, or one of them alone.</summary>
public sealed class TownMemberSkillDialogLayer : ViewLayer<MemberSkillProperties>
{
    public CommonUniqueDialog dialog = null!;
    public SkillRows activeSkills = null!;
    public SkillRows passiveSkills = null!;
    public Node goEmptyPassiveSkill = null!;
    public CommonPushButton skillRemoveButton = null!;

    /// <summary>From this moment on knacks can be forgotten; never, if it is no date.</summary>
    public string skillRemovableStartAt = "";

    /// <summary>
    /// Without a unit the comparison is with null and gives false, so there is nothing to forget.
    /// </summary>
    bool IsSkillRemovable => Properties.Unit?.GetPassiveSkillAcquiredNumberByBreed() > 0;

    /// <summary>
    /// Needs a first price row with a valid item. The removal dialog indexes that row without a
    /// check, so hiding the button here keeps it from opening on an empty table.
    /// </summary>
    bool IsForgettingOffered =>
        UnitUtility.HasBegun(skillRemovableStartAt)
        && MasterDataManager.Current.PassiveSkillForgettingItemSetting is [var price, ..] && price.ItemType.IsValid(price.ItemId);

    protected override void OnLayerAppearOnce()
    {
        skillRemoveButton.Node.SetActive(Properties.IsIncludeUnlearningPassiveSkills && IsForgettingOffered);
        skillRemoveButton.OnClickUp.AddListener(OnClickForget);
        dialog.OnClosed.AddListener(() => CloseView());
        ShowActiveSkills();
        ShowPassiveSkills();

        // A single skill decides the start tab, the active one first if both are set; otherwise
        // the caller's TabType does.
        var tab = Properties switch
        {
            { BattleSkillLevel: not null } => SkillTabType.ActiveSkill,
            { PassiveSkill: not null } => SkillTabType.PassiveSkill,
            _ => Properties.TabType,
        };
        dialog.Open(new Parameters { StartTabIndex = (int)tab });
        dialog.SetTabGroupActive(Properties is { BattleSkillLevel: null, PassiveSkill: null });
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // A removal that was cancelled pops with no unit and must cause neither toast nor rebuild.
        if (properties is not PopMemberSkillRemoveProperties { UpdatedUnit: { } unit })
            return;
        this.ShowLocalizedToast("ForgetSkill-ForgotSkillToast");
        Properties.Unit = unit;
        ShowPassiveSkills();
    }

    static MemberSkillCellModel RowOf(UnitPassiveSkill skill)
    {
        var row = new MemberSkillCellModel(skill.PassiveSkill);
        var lockType = skill.SkillType == PassiveSkillType.AvatarRarity
            ? CommonLock.LockType.UnitRarity
            : CommonLock.LockType.UnitTrialCount;
        if (skill.IsLock)
            row.SetLockSetting(lockType, skill.LockValue, isLockSkillIcon: true);
        return row;
    }

    void ShowActiveSkills()
    {
        var character = Properties.Unit?.character;
        // A single given level takes the place of the unit's own levels. With neither a level nor
        // a unit the list is empty.
        var levels = Properties.BattleSkillLevel is { } only ? [only] : character?.BattleSkillLevels ?? [];
        activeSkills.Setup(levels.Select(level => new MemberSkillCellModel(
            level, character is null ? 0 : MemberSkillUtility.GetBattleSkillLearningGroupId(level, character.unit_id))));
    }

    void ShowPassiveSkills()
    {
        // The order of the cases matters: the third would also match a unit whose unlearned skills
        // are wanted, so the narrower pattern has to come before it.
        passiveSkills.Setup(Properties switch
        {
            { PassiveSkill: { } only } => [new(only)],
            { Unit: { } unit, IsIncludeUnlearningPassiveSkills: true } => unit.GetPassiveSkillsIncludeUnlearning().Select(RowOf),
            { Unit: { } unit } => unit.character.PassiveSkills.Select(skill => new MemberSkillCellModel(skill)),
            _ => [],
        });
        goEmptyPassiveSkill.SetActive(passiveSkills.Count == 0);
        // The colour is a hint; OnClickForget tests IsSkillRemovable again and answers with a
        // toast when nothing can be forgotten.
        skillRemoveButton.SetColor(Properties.IsIncludeUnlearningPassiveSkills && IsSkillRemovable);
    }

    void OnClickForget()
    {
        if (IsSkillRemovable)
            ViewDirector.Push("TownMemberSkillRemoveDialog", new MemberSkillRemoveProperties { Unit = Properties.Unit });
        else
            this.ShowLocalizedToast("NoForgettableSkillToast");
    }
}

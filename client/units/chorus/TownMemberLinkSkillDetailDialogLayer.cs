/*
 * Shows one Harmony with its levels and a grid of the units that have a row for it. A click on a
 * unit either becomes the dialog's answer and closes it, or opens that unit's own view with the
 * whole grid to page through, depending on IsPopTransitionWhenClickUnit. The answer is handed back
 * when the dialog has closed, and is null unless a unit was chosen that way.
 */
namespace Korvane.Town.Member.LinkSkill;

/// <summary>One Harmony: its levels, and everybody who can lend it.</summary>
public sealed class TownMemberLinkSkillDetailDialogLayer : ViewLayer<LinkSkillDetailProperties>
{
    public CommonUniqueDialog dialog = null!;
    public MemberSkillCell header = null!;
    [Below, Prototype] public LinkSkillLevelCell levelTemplate = null!;
    public InfiniteGridScroll unitScroll = null!;

    PopLinkSkillDetailProperties? answer;
    SubUnitData[] units = [];

    protected override void OnLayerAppearOnce()
    {
        // If the id is not in the master data, skill is null: the header is set up with null, no
        // levels are made, and no unit matches, so the grid is empty.
        var skill = MasterDataManager.Current.LinkSkill.FirstOrDefaultWithErrorLog(Properties.LinkSkillId);
        header.Setup(skill is null ? null : new(skill) { IsActiveDetailButton = false });
        var levels = new ComponentPool(levelTemplate);
        foreach (var level in skill?.LinkSkillLevels ?? [])
            levels.Get<LinkSkillLevelCell>().Setup(level, Properties.ActiveLinkSkillLevel);

        units = [.. MasterDataManager.Current.SubUnit
            .Where(unit => unit.IsValid && unit.IsEnabledRegion && unit.LinkSkillSubUnits.Any(row => row.LinkSkillId == skill?.Id))
            .OrderBy(unit => unit.Id)];
        // The callback reads units by cell index, so the array is filled before the scroll is
        // given its length.
        unitScroll.Fill<AvatarThumbnail>(cell => cell.Setup(ThumbnailOf(units[cell.Index].FirstAvatar!)));
        unitScroll.Setup(units.Length);

        this.WhileOnTop<AvatarThumbnailClickMessage>(Broker.Default, message => OnClickUnit(message.SubUnitId));
        dialog.OnClosed.AddListener(() => CloseView(answer));
        dialog.Open();
    }

    static AvatarThumbnailModel ThumbnailOf(SubUnitAvatarData avatar) => new(avatar) { AvatarRarity = null, SortValue = avatar.Name };

    void OnClickUnit(int subUnitId)
    {
        var subUnitIds = Array.ConvertAll(units, unit => unit.Id);
        if (Properties.IsPopTransitionWhenClickUnit)
        {
            // The answer is set before Close because the OnClosed listener passes on whatever the
            // field holds by then.
            answer = new() { SelectedSubUnitId = subUnitId, SubUnitIds = subUnitIds };
            dialog.Close();
        }
        else if (UnitUtility.FirstAvatarIds([subUnitId]) is [var avatarId])
        {
            ViewDirector.Push("TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties
            {
                SubUnitAvatarId = avatarId, SubUnitAvatarIds = UnitUtility.FirstAvatarIds(subUnitIds), IsDisableCreateUnit = true,
            });
        }
    }
}

/// <summary>As high as its words need. It is "on" at the level that the cast has, and grey above that.</summary>
public sealed class LinkSkillLevelCell : Component
{
    public Text levelText = null!;
    public Text descriptionText = null!;

    public void Setup(LinkSkillLevelData level, int activeLevel)
    {
        levelText.Set(level.Level);
        descriptionText.Value = level.MemoriaSkill?.DescriptionLong ?? "";
        // With active level 2, level 1 has neither state, level 2 is on and level 3 is grey. With
        // active level 0, all levels from 1 up are grey.
        Node.SetState(States.On, level.Level == activeLevel);
        Node.SetState(States.Grey, level.Level > activeLevel);
    }
}

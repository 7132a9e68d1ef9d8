/*
 * Builds one row for each level of a skill group, taken from the learning table for active skills
 * and from the passive group otherwise. The rows are numbered by their place in the list, not by a
 * level stored in the data.
 */
namespace Korvane.Town.Member.Skill;

/// <summary>Every level of one song or knack.</summary>
public sealed class TownMemberSkillLevelListDialogLayer : ViewLayer<MemberSkillLevelListProperties>
{
    public CommonUniqueDialog dialog = null!;
    public SkillRows skills = null!;
    public Node goOnlyMaxSkillLevel = null!;

    protected override void OnLayerAppearOnce()
    {
        // Must be an array: the loop below changes the models, and a lazy query would create
        // fresh, unnumbered ones when Setup enumerates it.
        MemberSkillCellModel[] levels = [.. Properties.IsActiveSkill ? SongLevels() : KnackLevels()];
        foreach (var (index, level) in levels.Index())
            (level.IsActiveDetailButton, level.IsLevelVisible, level.Level, level.MaxLevel) = (false, true, index + 1, levels.Length);
        skills.Setup(levels);
        goOnlyMaxSkillLevel.SetActive(levels.Length == 1);
        goOnlyMaxSkillLevel.SetAsLastSibling();
        this.OpenUntilClosed(dialog);
    }

    IEnumerable<MemberSkillCellModel> SongLevels() =>
        from row in MasterDataManager.Current.BattleSkillLearningDetail
        where row.BattleSkillLearningGroupId == Properties.SkillGroupId && row.BattleSkillLevel is not null
        orderby row.Level
        select new MemberSkillCellModel(row.BattleSkillLevel!, skillGroupId: 0);

    /// <summary>
    /// An unknown group gives no rows. Entries without a skill drop out before the numbering, so
    /// three entries with one empty show as levels 1 and 2 of 2.
    /// </summary>
    IEnumerable<MemberSkillCellModel> KnackLevels()
    {
        var group = MasterDataManager.Current.PassiveSkillGroup.FirstOrDefaultWithErrorLog(Properties.SkillGroupId);
        return (group?.PassiveSkillGroupLevels ?? []).Select(row => row.PassiveSkill).OfType<PassiveSkillData>()
            .Select(skill => new MemberSkillCellModel(skill));
    }
}

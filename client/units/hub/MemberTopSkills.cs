/*
 * Shows up to two battle skills in fixed icons and the passive skills in a scrolling row, with
 * blank buttons for a missing second skill or an empty row. Both forms of Setup end in the same
 * filling, and the cells read the models by index. For the player's own units, a press on a blank
 * searches the game data for what unlocks such a skill.
 */
namespace Korvane.Town.Member.Top;

public sealed record MemberTopSkillModel(long SkillId, bool IsLock = false);

/// <summary>Two songs and a row of knacks, as icons.</summary>
public sealed class MemberTopSkills : Component
{
    public SkillIcon activeSkill1 = null!;
    public SkillIcon activeSkill2 = null!;
    public CommonPushButton activeSkill2Blank = null!;
    public CommonPushButton passiveSkillBlank = null!;
    public InfiniteGridScroll passiveSkillScroll = null!;

    /// <summary>For the player's own units: an empty place says which Billing fills it.</summary>
    public bool isMySelf = true;

    /// <summary>
    /// Replaced as a whole by each Setup; the listener that fills the cells looks at the field
    /// again each time.
    /// </summary>
    MemberTopSkillModel[] passiveSkillModels = [];

    public void Setup(long[] actives, int[] passives) => Setup(actives, passives.Select(id => new MemberTopSkillModel(id)));

    public void Setup(long[] actives, IEnumerable<MemberTopSkillModel> passives)
    {
        // A missing place gives skill id 0 and does not throw, so an array with no or one entry is
        // allowed.
        activeSkill1.Setup(SkillIcon.Type.Battle, actives.ElementAtOrDefault(0));
        activeSkill2.Setup(SkillIcon.Type.Battle, actives.ElementAtOrDefault(1));
        activeSkill2.Node.SetActive(actives.Length > 1);
        activeSkill2Blank.Node.SetActive(actives.Length <= 1);

        // The sequence may be lazy, so it is run once here, and the tests, the count and the cells
        // all use the same array.
        passiveSkillModels = [.. passives];
        passiveSkillBlank.Node.SetActive(passiveSkillModels is []);
        passiveSkillScroll.Node.SetActive(passiveSkillModels is not []);
        passiveSkillScroll.Setup(passiveSkillModels.Length);
    }

    protected override void OnCreated()
    {
        passiveSkillScroll.Fill<MemberTopSkillCell>(cell => cell.Setup(passiveSkillModels[cell.Index]));
        // Read once at creation, so a later change of the flag neither adds nor removes the
        // listeners.
        if (!isMySelf)
            return;
        activeSkill2Blank.OnClickUp.AddListener(() => Explain(BreakthroughFunctionType.lot_battle_skill));
        passiveSkillBlank.OnClickUp.AddListener(() => Explain(BreakthroughFunctionType.active_talent_passive_skill,
            BreakthroughFunctionType.lot_passive_skill, BreakthroughFunctionType.set_passive_skill_group));
    }

    void Explain(params BreakthroughFunctionType[] functions)
    {
        var rows = MasterDataManager.Current.BreakthroughUnlockFunctionSetting.Where(row =>
            functions.Contains(row.BreakthroughFunctionType));
        // Several functions can fill the place, so the earliest is named: rows at 3 and 5 give a
        // toast with 3. With no matching row the result is null, which is logged.
        if (rows.MinBy(row => row.Breakthrough) is { } first)
            this.ShowLocalizationFormatToast("MemberSkillBlank-Toast", first.Breakthrough);
        else
            Log.Error("xls:///unit/lesson.xlsx#試練段階処理設定で設定必須のデータ不足しています");
    }
}

public sealed class MemberTopSkillCell : InfiniteGridCell
{
    public SkillIcon skillIcon = null!;

    public void Setup(MemberTopSkillModel model)
    {
        skillIcon.Setup(SkillIcon.Type.Passive, model.SkillId);
        // Set for unlocked skills too, so a cell that showed a locked one before does not keep its
        // mark.
        skillIcon.SetLockActive(model.IsLock);
    }
}

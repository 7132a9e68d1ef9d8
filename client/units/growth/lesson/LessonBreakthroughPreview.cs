/*
 * Shows what a unit gains from its next breakthrough. Setup reads the game data's rows for that
 * count and switches each area on by whether a row of its function type exists. Clicks on skill
 * icons arrive as broker messages and open a dialog that explains the skill.
 */
using static MasterData.BreakthroughFunctionType;

namespace Korvane.Town.Member.Lesson;

/// <summary>What the next breakthrough opens. A click on a passive skill explains it.</summary>
public sealed class LessonBreakthroughPreview : Component
{
    public Text maxStarLevelText = null!;
    public Node activeSkillArea = null!;
    public Text activeSkillNumberText = null!;
    public Node lotPassiveSkillArea = null!;
    public BreakthroughNewSkillCell uniqueSkill = null!;
    public BreakthroughNewSkillCell talentSkill = null!;
    public Node talentTypeArea = null!;
    public Node subEquipmentArea = null!;
    public Node noChangeArea = null!;

    public void Setup(UnitPlayerSubUnit unit)
    {
        Node.SetActive(!unit.IsMaxBreakthrough);
        if (unit.IsMaxBreakthrough)
            return;
        // A unit at breakthrough 2 is shown the rows for 3. The return above keeps this from going
        // past the maximum.
        var next = unit.character.breakthrough + 1;
        var rows = MasterDataManager.Current.BreakthroughUnlockFunctionSetting.AllWith(row => row.Breakthrough, next);
        BreakthroughUnlockFunctionSettingData? Row(BreakthroughFunctionType type) =>
            rows.FirstWith(row => row.BreakthroughFunctionType, type);

        maxStarLevelText.Set(unit.GetMaxStarLevel(next));
        // Depends on the rows alone; the star level cap is shown either way.
        noChangeArea.SetActive(rows is []);
        activeSkillArea.SetActive(Row(lot_battle_skill) is not null);
        activeSkillNumberText.Set(Row(lot_battle_skill)?.Value);
        lotPassiveSkillArea.SetActive(Row(lot_passive_skill) is not null);
        // The row decides only whether a skill is shown; the skill itself comes from the unit.
        // Null hides the cell.
        uniqueSkill.Setup(Row(set_passive_skill_group) is null ? null : unit.Unit?.UniquePassiveSkill);

        // The skill of a talent that is still to be drawn cannot be told.
        var isTalentSkillKnown = Row(active_talent_passive_skill) is not null && Row(lot_talent_type) is null;
        talentSkill.Setup(isTalentSkillKnown ? unit.character.TalentType.ToPassiveSkill() : null);
        talentTypeArea.SetActive(Row(lot_talent_type) is not null);
        subEquipmentArea.SetActive(Row(open_sub_equipment_slots) is not null);
    }

    /// <summary>
    /// The message is not addressed to this component, so a hidden preview ignores it, as it does
    /// an id that is not among the passive skills. AddTo ties the subscription to this component's
    /// life.
    /// </summary>
    protected override void OnCreated() => TownBroker.Current.Subscribe<ClickSkillIconMessage>(message =>
    {
        if (!IsActiveAndEnabled || MasterDataManager.Current.PassiveSkill.FirstOrDefault((int)message.Id) is not { } skill)
            return;
        ViewDirector.Current
            .Push("TownMemberSkillDialog", new MemberSkillProperties { TabType = SkillTabType.PassiveSkill, PassiveSkill = skill });
    }).AddTo(this);
}

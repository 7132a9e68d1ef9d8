/*
 * Fills the breakthrough show once, when it first appears, from its properties and the unit's
 * record, and then starts the timeline. The record already holds the raised breakthrough count, so
 * the count before is worked out as one less. Setup leaves the newest star unset, and PinRosette
 * adds it with its animation as a separate step.
 */
using static MasterData.BreakthroughFunctionType;

namespace Korvane.Town.Member.Lesson;

/// <summary>The show of a Top Billing: the name is painted larger on the board, and what that has opened comes in below it.</summary>
public sealed class TownMemberBreakthroughLayer : ViewLayer<TownMemberBreakthroughProperties>
{
    public Timeline timeline = null!;
    public PerformerFigure figure = null!;

    /// <summary>The name as it was painted, and as it is now.</summary>
    public List<Text> nameTexts = [];

    public Text beforeCountText = null!;
    public Text afterCountText = null!;
    public BillingStars billing = null!;
    public Text maxStarLevelText = null!;
    public CommonPushButton closeButton = null!;
    [Prototype] public BreakthroughNewSkillCell newSkillCell = null!;
    public Node talentTypeArea = null!;
    public UnitTalentIcon talentIcon = null!;
    public Text talentText = null!;
    public Node subEquipmentArea = null!;
    [Below] public List<EquipmentTypeIcon> equipmentTypeIcons = [];

    public void Cheer() => figure.Cheer();

    /// <summary>
    /// The newest mark sits at the raised count less one: for a count of 3, index 2. Without a unit
    /// the subtraction yields null, the index becomes -1, and ElementAtOrDefault finds nothing to
    /// set up.
    /// </summary>
    public void PinRosette() =>
        billing.marks.ElementAtOrDefault(Properties.Unit?.character.breakthrough - 1 ?? -1)?.Setup(isBreakthrough: true, isAnimation: true);

    protected override void OnLayerAppearOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        // Without a unit the texts stay unfilled, but the timeline still plays and the close
        // button still works.
        if (Properties.Unit is { } unit)
            Setup(unit, unit.character);
        timeline.Play();
    }

    void Setup(UnitPlayerSubUnit unit, UnitCharacter character)
    {
        figure.Setup(character.unit_id);
        nameTexts.ForEach(text => text.Set(unit.SubUnitAvatar?.Name));
        beforeCountText.Set(character.breakthrough - 1);
        afterCountText.Set(character.breakthrough);
        // Set to the count before, so that PinRosette has a mark left to add.
        billing.Setup(character.breakthrough - 1, unit.SubUnitAvatar?.RaritySetting?.MaxBreakthroughCount ?? 0);
        maxStarLevelText.Set(unit.MaxStarLevel);

        // One pool serves both kinds of skill, battle skills first, from the same prototype cell.
        var cells = new ComponentPool(newSkillCell);
        // Looked up among the unit's own skill levels, so an id that the unit does not hold gets
        // no cell.
        foreach (var level in character.BattleSkillLevels.Where(level => Properties.BattleSkillIds.Contains(level.BattleSkillId)))
            cells.Get<BreakthroughNewSkillCell>().Setup(level);
        foreach (var id in Properties.PassiveSkillIds)
            cells.Get<BreakthroughNewSkillCell>().Setup(MasterDataManager.Current.PassiveSkill.FirstOrDefaultWithErrorLog(id));

        // Matches the exact count, not those below it: a function with its only row at 2 shows its
        // area at the second breakthrough and not at the third.
        bool Opened(BreakthroughFunctionType function) => MasterDataManager.Current.BreakthroughUnlockFunctionSetting
            .Any(row => row.Breakthrough == character.breakthrough && row.BreakthroughFunctionType == function);
        talentTypeArea.SetActive(Opened(lot_talent_type));
        talentIcon.Setup(character.TalentType);
        talentText.Set(character.TalentType.ToName());
        subEquipmentArea.SetActive(Opened(open_sub_equipment_slots));
        equipmentTypeIcons.Show(character.SubEquipmentTypes, character.WeaponType);
    }
}

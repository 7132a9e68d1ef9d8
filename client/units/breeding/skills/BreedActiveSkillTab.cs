/*
 * Fills one tab for one slot: first the present skills of both units, then the two candidate
 * lists, each with a model or null. The empty panel is decided last, because it reads from the
 * lists' nodes whether either is showing.
 */
namespace Korvane.Town.Breed;

/// <summary>One active skill slot: what the two sing now, and what the base unit's song may become.</summary>
public sealed class BreedActiveSkillTab : Component
{
    public BreedActiveSkillUnit baseSide = null!;
    public BreedActiveSkillUnit partnerSide = null!;
    public BreedActiveSkillCandidates evolution = null!;
    public BreedActiveSkillCandidates change = null!;
    public Node emptyPanel = null!;
    public Text emptyText = null!;
    public string partnerNotSetLocalizationKey = "BreedActiveSkillUnit-01";
    public string noSkillChangeOrEvolutionLocalizationKey = "BreedActiveSkillUnit-02";

    public void Setup(UnitPlayerSubUnit baseUnit, UnitPlayerSubUnit? partnerUnit, int slot)
    {
        baseSide.Setup(baseUnit, slot);
        partnerSide.Setup(partnerUnit, slot);
        // Both factories index the base's skills directly, so a slot beyond them must not get that
        // far: with one skill, slot 1 gives null for both lists.
        var canGrow = partnerUnit is not null && slot < baseUnit.character.BattleSkillLevels.Length;
        evolution.Setup(canGrow ? BreedActiveSkillCandidatesModel.Evolution(baseUnit.character, partnerUnit!.character, slot) : null);
        change.Setup(canGrow ? BreedActiveSkillCandidatesModel.Change(baseUnit.character, partnerUnit!.character, slot) : null);
        emptyPanel.SetActive(!evolution.Node.ActiveSelf && !change.Node.ActiveSelf);
        emptyText.SetLocalizationKey(partnerUnit is null ? partnerNotSetLocalizationKey : noSkillChangeOrEvolutionLocalizationKey);
    }
}

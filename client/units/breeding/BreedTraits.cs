/*
 * Shows a unit's talent and sub-equipment slots from a BreedUnitInfoModel, which also says what
 * has changed.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>A unit's talent and its sub-equipment slots. What a breeding has changed is in the state "changed".</summary>
public sealed class BreedTraits : Component
{
    public Node talent = null!;
    public UnitTalentIcon talentIcon = null!;
    public Text talentText = null!;
    [Below] public List<EquipmentTypeIcon> subEquipmentTypeIcons = [];
    public Node unreleased = null!;

    public void Setup(BreedUnitInfoModel model)
    {
        talentIcon.Setup(model.TalentType);
        talentText.Set(model.TalentType.ToName());
        talent.SetState("changed", model.IsChangedTalentType);
        // Stands in for the icons when there is no slot to show.
        unreleased.SetActive(model.SubEquipmentTypes.Count == 0);
        subEquipmentTypeIcons.Show([.. model.SubEquipmentTypes.Select(slot => slot.Type)], model.WeaponType);
        // Runs after Show, which sets the icons out in slot order; Zip pairs by position and stops
        // at the shorter list, so spare icons are left alone.
        foreach (var (icon, slot) in subEquipmentTypeIcons.Zip(model.SubEquipmentTypes))
            icon.Node.SetState("changed", slot.IsChanged);
    }
}

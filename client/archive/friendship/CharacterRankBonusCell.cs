/*
 * Draws one row of the bonus list, either for a weapon type or for a unit, depending on whether
 * the model has a SubUnit. The cell sets the heading and picture, then hands each parameter
 * component the pair of sums for its own type. That component turns the pair into text and states.
 */
namespace Korvane.Town.Archive;

public sealed class CharacterRankBonusCell : InfiniteGridCell
{
    public Text headText = null!;
    public EquipmentTypeIcon equipmentTypeIcon = null!;
    public AvatarThumbnail avatarThumbnail = null!;
    [Below] public List<CharacterRankBonusParameter> parameters = [];

    public void Setup(CharacterRankBonusModel model)
    {
        var unit = model.SubUnit;
        headText.Value = unit?.Character?.Name ?? LocalizationText.Format("CharacterRankBonusWeaponHeadFormat", model.WeaponType.ToName());
        if (unit is null)
            equipmentTypeIcon.Setup(EquipmentType.weapon, model.WeaponType);
        else
            avatarThumbnail.Setup(new AvatarThumbnailModel { UnitId = unit.Id });
        equipmentTypeIcon.Node.SetActive(unit is null);
        avatarThumbnail.Node.SetActive(unit is not null);
        // The indexer gives (0, 0) for a type without any effect, so each component is set up anew
        // even when the row has nothing for it.
        foreach (var parameter in parameters)
            parameter.Setup(model[parameter.parameterType].Value, model[parameter.parameterType].Max, isUnitBonus: unit is not null);
    }
}

/// <summary>One figure of a row. Its states are "up" once there is a bonus, and "full" when there is no more to be had.</summary>
public sealed class CharacterRankBonusParameter : Component
{
    public UnitParameterType parameterType;
    public Text valueText = null!;
    public Text maxText = null!;

    public void Setup(int value, int maxValue, bool isUnitBonus)
    {
        // A maximum of 0 means that no step gives this figure, so a fixed text replaces "+0".
        valueText.Value = maxValue == 0 ? LocalizationText.Get("card.hidden") : LocalizationText.Format("friendship.up", value);
        maxText.SetOrHide(isUnitBonus && maxValue > 0 ? maxValue : null);
        Node.SetState("up", value > 0);
        // With 0 of 0, "full" holds while "up" does not; with 3 of 3 both hold.
        Node.SetState("full", value == maxValue);
    }
}

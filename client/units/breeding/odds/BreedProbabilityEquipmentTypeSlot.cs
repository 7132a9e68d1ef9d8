namespace Korvane.Town.Breed;

/// <summary>The chances that one sub-equipment slot comes to take another type of equipment.</summary>
public sealed class BreedProbabilityEquipmentTypeSlot : Component
{
    const int MainSlots = 3;

    public Text numberText = null!;

    /// <summary>One for each equipment type, in their order.</summary>
    [Below] public List<EquipmentTypeIcon> icons = [];

    /// <inheritdoc cref="icons"/>
    public List<Text> probabilityTexts = [];

    public string probabilityLocalization = "";
    public string noProbabilityLocalization = "";

    public void Setup(int index, BreedChance<EquipmentType>[] chances, EquipmentType baseUnitEquipmentType, WeaponType baseUnitWeaponType)
    {
        numberText.Set(MainSlots + index + 1);
        foreach (var (type, icon, text) in Enum.GetValues<EquipmentType>().Zip(icons, probabilityTexts))
        {
            icon.Setup(type, baseUnitWeaponType);
            text.SetLocalizationKey(type == baseUnitEquipmentType ? noProbabilityLocalization : probabilityLocalization);
            text.Set(chances.ProbabilityOf(type));
            text.Node.SetState(States.Grey, type == baseUnitEquipmentType);
        }
    }
}

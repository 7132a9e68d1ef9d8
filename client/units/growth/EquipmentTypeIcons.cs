namespace Korvane.Town.Member;

public static class EquipmentTypeIcons
{
    /// <summary>One icon for each slot; the others are hidden.</summary>
    public static void Show(this List<EquipmentTypeIcon> icons, IReadOnlyList<EquipmentType> slots, WeaponType weapon)
    {
        foreach (var (index, icon) in icons.Index())
        {
            icon.Node.SetActive(index < slots.Count);
            if (index < slots.Count)
                icon.Setup(slots[index], weapon);
        }
    }
}

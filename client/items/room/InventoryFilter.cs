namespace Korvane.Town.Inventory;

/// <summary>What a prop or an item counts as in each category of its filter sheet.</summary>
public static class InventoryFilter
{
    public enum CheckBoxWeaponType { Armor = 101, Ring = 102 }

    public enum ItemFilterKeyType { MemberGrow, CostumeGrow, Other }

    /// <summary>The categories are kind, make, mark and sheen. A piece has either a make or a mark.</summary>
    public static bool Passes(EquipmentEquipment piece, FilterData filter)
    {
        var kind = piece.EquipmentType switch
        {
            EquipmentType.armor => (int)CheckBoxWeaponType.Armor,
            EquipmentType.ring => (int)CheckBoxWeaponType.Ring,
            _ => (int)(piece.EquipmentData?.EquipableUnitType ?? 0),
        };
        var (make, mark) = piece.GradeType < EquipmentGradeType.r_grade ? (piece.grade_type, 0) : (0, piece.grade_type);
        return filter.Passes(kind, make, mark, (int)piece.AuraEffectColorType);
    }

    public static bool Passes(ConsumableItem item, FilterData filter) => filter.Passes((int)(item.ItemData switch
    {
        { IsMemberGrowItem: true } => ItemFilterKeyType.MemberGrow,
        { IsCostumeGrowItem: true } => ItemFilterKeyType.CostumeGrow,
        _ => ItemFilterKeyType.Other,
    }));
}

/*
 * EquipmentData.IsEquipable maps these weapon kinds to unit types.
 */
namespace MasterData;

public enum EquipableUnitType
{
    sword = 1,
    axe = 2,
    spear = 3,
    bow = 4,
    gun = 5,
    staff = 6,
    unique = 7,
    all = 8,
}

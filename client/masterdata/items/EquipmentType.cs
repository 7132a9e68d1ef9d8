/*
 * Numbers the three equipment slots, which Choose maps to values.
 */
namespace MasterData;

public enum EquipmentType
{
    weapon = 1,
    armor = 2,
    ring = 3,
}

/*
 * The numbers must match UnitParameterType, because the extensions cast between them.
 */
namespace MasterData;

public enum EquipmentAttributeType
{
    strength = 1,
    agility = 2,
    intelligence = 3,
    vitality = 4,
}

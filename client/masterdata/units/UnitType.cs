/*
 * Its numbers are compared with UnitParameterType in IsMainStatus, so keep them aligned.
 */
namespace MasterData;

public enum UnitType
{
    strength = 1,
    agility = 2,
    intelligence = 3,
}

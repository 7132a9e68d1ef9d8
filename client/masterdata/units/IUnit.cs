/*
 * Gives the traits shared by units; Character can be null, so callers must check it.
 */
namespace MasterData;

public interface IUnit
{
    UnitType UnitType { get; }
    WeaponType WeaponType { get; }
    UnitElementType ElementType { get; }
    CharacterData? Character { get; }
}

/*
 * Lists the elements; none is 1, which leaves 0 for an avatar without a unit.
 */
namespace MasterData;

public enum UnitElementType
{
    none = 1,
    fire = 2,
    wind = 3,
    thunder = 4,
    ice = 5,
    light = 6,
    dark = 7,
}

/*
 * Names the pickup kinds; numbering starts at 1, so 0 matches none.
 */
namespace MasterData;

public enum GachaPickupType
{
    equipment = 1,
    member = 2,
    memoria = 3,
    etc = 4,
    sub_unit_memoria = 5,
}

/*
 * Tells which side a GvgDebuffData row applies to; 0 is undefined.
 */
namespace MasterData;

public enum GvgAttackerOrDefenderType
{
    attacker = 1,
    defender = 2,
}

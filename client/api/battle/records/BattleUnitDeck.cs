/*
 * Splits a side's units into forward and reserve, both empty at first.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleUnitDeck
{
    public BattleUnitInfo[] forward_units = [];
    public BattleUnitInfo[] reserve_units = [];
}

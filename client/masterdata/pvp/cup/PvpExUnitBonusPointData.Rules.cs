/*
 * Expresses the Bonus multiplier as added percent: 2 gives 100.
 */
namespace MasterData;

public sealed partial class PvpExUnitBonusPointData
{
    public float BonusPercentage => PvpExBonus.ToPercentage(Bonus);
}

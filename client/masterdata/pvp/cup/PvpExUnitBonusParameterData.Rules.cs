/*
 * Converts the Bonus multiplier to the percentage it adds: 1.25 becomes 25.
 */
namespace MasterData;

public sealed partial class PvpExUnitBonusParameterData
{
    public float BonusPercentage => PvpExBonus.ToPercentage(Bonus);
}

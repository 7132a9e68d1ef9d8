/*
 * Converts the stored experience fractions to percentages, for one step or for a unit count.
 */
namespace MasterData;

public static class GenesisBonusExtensions
{
    /// <summary>The bonuses of all steps reached add up.</summary>
    public static float GetCurrentExpBonusPercentage(int genesisUnitCount) =>
        MasterDataManager.Current.GenesisBonus.Where(step => step.GenesisCount <= genesisUnitCount).Sum(step => step.ExpBonus) * 100;

    /// <summary>
    /// One step alone: 0.05 becomes 5.
    /// </summary>
    public static float ToExpBonusPercentage(this GenesisBonusData data) => data.ExpBonus * 100;
}

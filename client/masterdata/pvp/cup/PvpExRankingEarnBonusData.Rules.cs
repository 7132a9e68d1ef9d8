/*
 * Gives the multiplier as the percentage it adds: 1.5 yields 50.
 */
namespace MasterData;

public sealed partial class PvpExRankingEarnBonusData
{
    public float BonusPercentage => PvpExBonus.ToPercentage(Bonus);
}

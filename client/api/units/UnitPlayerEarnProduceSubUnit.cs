/*
 * Finds the master row for earn_level on first use and keeps it; null when no row has that level.
 */
namespace Korvane.Network.Apis;

public partial class UnitPlayerEarnProduceSubUnit
{
    public EarnLevelData? EarnLevel => field ??= MasterDataManager.Current.EarnLevel.FirstOrDefault(row => row.Level == earn_level);
}

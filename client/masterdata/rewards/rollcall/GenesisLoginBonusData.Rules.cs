/*
 * Adds ordered rewards and a period check.
 */
namespace MasterData;

public sealed partial class GenesisLoginBonusData
{
    /// <summary>
    /// Sorted by rising GenesisCount, then cached.
    /// </summary>
    public GenesisLoginBonusRewardData[] Rewards =>
        field ??= [.. Tables.GenesisLoginBonusReward.Where(row => row.GenesisLoginBonusId == Id).OrderBy(row => row.GenesisCount)];

    public bool IsValid => ServerDateTime.IsValidWith(StartAt, EndAt);
}

/*
 * Collects the rewards tied to a total point row, cached after first use.
 */
namespace MasterData;

public sealed partial class MultiPvpTotalPointData
{
    public MultiPvpTotalPointRewardData[] Rewards => field ??= Tables.MultiPvpTotalPointReward.AllWith(row => row.TotalPointId, Id);
}

/*
 * Collects the daily reward details that point to this Id, on first use.
 */
namespace MasterData;

public sealed partial class PvpExDailyRewardData : IPvpRewardGroup
{
    public IPvpRewardDetail[] Rewards => field ??= Tables.PvpExDailyRewardDetail.AllWith(row => row.DailyRewardId, Id);
}

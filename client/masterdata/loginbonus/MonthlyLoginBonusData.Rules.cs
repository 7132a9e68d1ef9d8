/*
 * Joins a monthly login bonus to its reward rows and its period.
 */
namespace MasterData;

public sealed partial class MonthlyLoginBonusData
{
    /// <summary>
    /// Built on first read and then shared, so a caller that changes the array changes it for later
    /// readers.
    /// </summary>
    public MonthlyLoginBonusDailyRewardData[] DailyRewards =>
        field ??= [.. Tables.MonthlyLoginBonusDailyReward.Where(row => row.MonthlyLoginBonusId == Id).OrderBy(row => row.Day)];

    public MonthlyLoginBonusReceivedCountRewardData[] ReceivedCountRewards =>
        field ??= Tables.MonthlyLoginBonusReceivedCountReward.AllWith(row => row.MonthlyLoginBonusId, Id);

    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);
}

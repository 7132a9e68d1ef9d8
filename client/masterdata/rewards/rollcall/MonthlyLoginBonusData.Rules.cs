/*
 * Picks out the rewards of a monthly bonus that its period is long enough to reach, and keeps each
 * list after the first read.
 */
namespace MasterData;

public sealed partial class MonthlyLoginBonusData
{
    /// <summary>Without the days that this month lacks.</summary>
    public MonthlyLoginBonusDailyRewardData[] DailyRewards => field ??=
        [.. Tables.MonthlyLoginBonusDailyReward.Where(row => row.MonthlyLoginBonusId == Id && row.Day <= DayCount).OrderBy(row => row.Day)];

    /// <summary>
    /// Stays in table order, with no sorting as in DailyRewards.
    /// </summary>
    public MonthlyLoginBonusReceivedCountRewardData[] ReceivedCountRewards => field ??=
        [.. Tables.MonthlyLoginBonusReceivedCountReward.Where(row => row.MonthlyLoginBonusId == Id && row.ReceivedCount <= DayCount)];

    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);

    /// <summary>
    /// A day that has begun counts as a whole one: a period of 29 days 23:59:59 gives 30, so a row
    /// for day 31 is dropped.
    /// </summary>
    int DayCount => (int)Math.Ceiling((EndAt - StartAt).TotalDays);
}

/*
 * Finds this month's login bonus data and checks for missed days. With target_day 5 and received
 * days 1, 2, 4 and 5, a daily reward on day 3 makes HasCompensateDays true; days after target_day
 * do not count.
 */
namespace Korvane.Network.Apis;

public partial class LoginBonusMonthlyLoginBonus
{
    public MonthlyLoginBonusType MonthlyLoginBonusType => (MonthlyLoginBonusType)monthly_login_bonus_type;

    public static MonthlyLoginBonusData? FindThisMonth()
    {
        // Takes the first row whose period is running; null is logged once and left to the caller.
        var month = MasterDataManager.Current.MonthlyLoginBonus.FirstOrDefault(row => row.IsWithinPeriod);
        if (month is null)
            Log.ErrorOnce("今月のログインボーナスのデータが設定されていません!!");
        return month;
    }

    /// <summary>Whether a day of this month was missed.</summary>
    public bool HasCompensateDays() =>
        MonthlyLoginBonusType == MonthlyLoginBonusType.normal
        && FindThisMonth() is { } month
        && month.DailyRewards.Any(reward => reward.Day <= target_day && !received_days.Contains(reward.Day));
}

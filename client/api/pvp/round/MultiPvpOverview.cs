/*
 * Derives league, bonus and battle day values from the raw overview fields and master data.
 * MultiPvpOverviewEntry picks the days of the chosen half, and its other members build on that
 * sorted array.
 */
namespace Korvane.Network.Apis;

public partial class MultiPvpOverview
{
    public MultiPvpLeagueType LeagueType => (MultiPvpLeagueType)league;
    public MultiPvpLeagueData? League => field ??= MasterDataManager.Current.MultiPvpLeague.FirstWith(row => row.League, LeagueType);
    /// <summary>
    /// Reaching the threshold is enough: if it were 10, then 10 points would give true and 9 false.
    /// </summary>
    public bool IsArchivedPrevWeekLimitedMissionPoint =>
        prev_limited_mission_point >= MultiPvpSettingType.mission_achieved_count_threshold.ToValue();

    /// <summary>In percent.</summary>
    public float EarnBonus => earn_bonus_rate * 100;
}

/// <summary>The half of a week in which the player fights.</summary>
public partial class MultiPvpOverviewEntry
{
    /// <summary>
    /// Filtered and sorted anew on every read, so it follows is_first_half; sorting by Day is what
    /// lets FirstDay and LastDay take the ends of the array.
    /// </summary>
    public MultiPvpBattleDayOfWeekSettingData[] BattleDays =>
        [.. MasterDataManager.Current.MultiPvpBattleDayOfWeekSetting
            .Where(row => row.IsFirstHalf == is_first_half).OrderBy(row => row.Day)];

    public MultiPvpBattleDayOfWeekSettingData? FirstDay => BattleDays.FirstOrDefault();
    public MultiPvpBattleDayOfWeekSettingData? LastDay => BattleDays.LastOrDefault();
    public MultiPvpBattleDayOfWeekSettingData? Today => BattleDays.FirstOrDefault(day => day.IsMatchCurrentDayOfWeek);
    public bool IsCurrentInBattle => Today is not null;

    /// <summary>
    /// When the half has no days, the result is the default time, not null.
    /// </summary>
    public DateTimeOffset GetStartAt(DateTime baseWeekDate) => FirstDay?.GetStartAt(baseWeekDate) ?? default;

    public DateTimeOffset GetStartBattleAt(DateTime baseWeekDate) => FirstDay?.GetStartBattleAt(baseWeekDate) ?? default;
}

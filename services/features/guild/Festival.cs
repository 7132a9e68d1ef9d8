/*
 * Tells the client how the festival stands at this moment, without changing anything. Today looks
 * for the season that holds the present time, chooses a status, and lets Schedule work out the
 * hours of the day.
 */
namespace Korvane.Services;

/// <summary>The day of the Square Festival. Every guild takes part, on all days of a season but Sundays.</summary>
static class Festival
{
    const int BattleGroupId = 1;

    public static BattleListResponseGvg Today(Call call)
    {
        var (now, isInGuild) = (call.Now, call.Player.GuildId != 0);
        if (Tables.GvgSeason.FirstOrDefault(row => now.IsWithin(row.StartAt, row.EndAt)) is not { } season)
            return new() { tour_status = (int)GvgTourStatusType.out_of_season };
        // Sunday is tested first, so on that day even a player without a guild sees a suspension,
        // not an unmet condition.
        var status = now.GameDate.DayOfWeek == DayOfWeek.Sunday ? GvgTourStatusType.suspension
            : !isInGuild ? GvgTourStatusType.condition_unmet
            : GvgTourStatusType.active;
        // Weeks count from 1: days 0 to 6 after the start are week 1, and day 7 opens week 2.
        return new()
        {
            tour_status = (int)status,
            is_gvg_participant = isInGuild,
            current_battle_group_id = isInGuild ? BattleGroupId : 0,
            current_season = new() { id = season.Id, start_at = season.StartAt.ToISOString(), end_at = season.EndAt.ToISOString() },
            current_week_number = now.DaysSince(season.StartAt) / 7 + 1,
            schedule = Schedule(now),
        };
    }

    static GvgSchedule Schedule(DateTimeOffset now)
    {
        // Taking the change of day off the start of the game day gives midnight, from which the
        // hours count. Between midnight and the change, the hours are therefore still those of the
        // day before.
        string At(int hour, int minute = 0) => (now.DayStart - GameDay.ChangeDayClock + new TimeSpan(hour, minute, 0)).ToISOString();
        return new()
        {
            declare_war_start = At(12),
            declare_war_end = At(19),
            standby_conquer_start = At(19, 55),
            standby_conquer_end = At(20),
            deck_fixed_term_start = At(19, 55),
            deck_fixed_term_end = At(20, 35),
            conquer_start = At(20),
            checkpoint_time = At(20, 15),
            conquer_end = At(20, 30),
            aggregate_start = At(20, 30),
            aggregate_end = At(20, 35),
        };
    }
}

namespace Korvane.Network.Apis;

/// <summary>The war's calendar. Periods include both ends, and one without an end never holds.</summary>
public partial class GvgSchedule
{
    public DateTimeOffset DeclareWarStartAt => ServerDateTime.ParseOrDefault(declare_war_start);
    public DateTimeOffset DeclareWarEndAt => ServerDateTime.ParseOrDefault(declare_war_end);
    public DateTimeOffset ConquerStartAt => ServerDateTime.ParseOrDefault(conquer_start);
    public DateTimeOffset ConquerEndAt => ServerDateTime.ParseOrDefault(conquer_end);
    public DateTimeOffset CheckPointAt => ServerDateTime.ParseOrDefault(checkpoint_time);
    public DateTimeOffset NextDayEntryStartAt => ServerDateTime.ParseOrDefault(next_day_entry_start);
    public DateTimeOffset PreMatchingEndAt => ServerDateTime.ParseOrDefault(pre_matching_end);
    public DateTimeOffset StandbyConquerStartAt => ServerDateTime.ParseOrDefault(standby_conquer_start);
    public DateTimeOffset StandbyConquerEndAt => ServerDateTime.ParseOrDefault(standby_conquer_end);
    public DateTimeOffset AggregateStartAt => ServerDateTime.ParseOrDefault(aggregate_start);
    public DateTimeOffset AggregateEndAt => ServerDateTime.ParseOrDefault(aggregate_end);
    public DateTimeOffset DeckFixedStartAt => ServerDateTime.ParseOrDefault(deck_fixed_term_start);
    public DateTimeOffset DeckFixedEndAt => ServerDateTime.ParseOrDefault(deck_fixed_term_end);
    public bool HasNextDayEntry => !NextDayEntryStartAt.IsDefault();
    public DateTimeOffset[] SuspensionDays => field ??= Dates(suspension_datetime_list);
    public DateTimeOffset[] SuspensionWeeks => field ??= Dates(suspension_week_datetime_list);

    public bool IsWithinPeriodOfStandbyConquer() => IsNowWithin(StandbyConquerStartAt, StandbyConquerEndAt);

    public bool IsWithinPeriodOfAggregate() => IsNowWithin(AggregateStartAt, AggregateEndAt);

    public bool IsWithinPeriodOfDeckFixed() => IsNowWithin(DeckFixedStartAt, DeckFixedEndAt);

    public bool IsWithinSuspensionDay(DateTimeOffset date) => !StartAround(date, SuspensionDays, days: 1).IsDefault();

    public bool IsWithinSuspensionWeek(DateTimeOffset date) => !StartAround(date, SuspensionWeeks, days: 7).IsDefault();

    public DateTimeOffset GetCurrentSuspensionWeek() => StartAround(ServerDateTime.Now, SuspensionWeeks, days: 7);

    static DateTimeOffset[] Dates(string[] texts) =>
        [.. texts.Select(text => ServerDateTime.ParseOrDefault(text)).Where(date => !date.IsDefault())];

    static bool IsNowWithin(DateTimeOffset start, DateTimeOffset end) => start <= ServerDateTime.Now && ServerDateTime.Now <= end;

    static DateTimeOffset StartAround(DateTimeOffset date, DateTimeOffset[] starts, int days) =>
        starts.FirstOrDefault(start => start <= date && date < start.AddDays(days));
}

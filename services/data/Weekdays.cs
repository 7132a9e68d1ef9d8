namespace Korvane.Services;

static class Weekdays
{
    /// <summary>The bonuses of that game day.</summary>
    public static IEnumerable<ProduceCampaignWeekdayData> CampaignsAt(DateTimeOffset now)
    {
        var setId = Tables.ProduceCampaignWeekdayPeriod.FirstOrDefault(row => now.IsWithin(row.StartAt, row.EndAt))?.WeekdaySetId
            ?? Tables.ProduceCampaignWeekdaySet.First(row => row.IsDefault).Id;
        var mondayFirst = 1 << ((int)now.GameDate.DayOfWeek + 6) % 7;
        return Tables.ProduceCampaignWeekday.Where(row => row.WeekdaySetId == setId && (row.DayOfWeek & mondayFirst) != 0);
    }
}

/*
 * Finds the campaign bonuses of a game day and applies the remake bonus to what unpicking props
 * yields. The weekday set comes from the first period that contains the moment, or else from the
 * default set.
 */
namespace Korvane.Services;

static class Weekdays
{
    /// <summary>The bonuses of that game day.</summary>
    public static IEnumerable<ProduceCampaignWeekdayData> CampaignsAt(DateTimeOffset now)
    {
        var setId = Tables.ProduceCampaignWeekdayPeriod.FirstOrDefault(row => now.IsWithin(row.StartAt, row.EndAt))?.WeekdaySetId
            ?? Tables.ProduceCampaignWeekdaySet.First(row => row.IsDefault).Id;
        // One bit per day from Monday: Monday gives 1 << 0 = 1, Sunday gives 1 << 6 = 64.
        var mondayFirst = 1 << ((int)now.GameDate.DayOfWeek + 6) % 7;
        return Tables.ProduceCampaignWeekday.Where(row => row.WeekdaySetId == setId && (row.DayOfWeek & mondayFirst) != 0);
    }

    /// <summary>What unpicking brings on that game day.</summary>
    public static int OffcutsAt(DateTimeOffset now, IEnumerable<EquipmentEquipment> props)
    {
        var offcuts = props.Sum(prop => Props.Grade(prop.grade_type).RemakePrice);
        // Multiplying before dividing keeps small bonuses: 50 offcuts at 30 percent give 50 + 1500
        // / 100 = 65. No remake campaign adds 0.
        return offcuts + offcuts * (CampaignsAt(now).FirstWith(row => row.BonusType, ProduceCampaignType.remake)?.BonusValue ?? 0) / 100;
    }
}

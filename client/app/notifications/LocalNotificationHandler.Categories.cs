/*
 * Works out when the reminders of each category fall due; CheckLocalNotification calls the method
 * that fits a master data row. Most times go through Schedule, which drops past ones and puts the
 * argument into the message, while RegularGameEventStart calls ScheduleNotification directly with
 * the plain message. The battle reminders share MultiPvp, which is null while that feature is
 * locked, so their patterns fail and nothing is planned.
 */
namespace Pellox.Common;

// When each kind of reminder is due.
public sealed partial class LocalNotificationHandler
{
    static MultiPvpEntity? MultiPvp => PlayerRankBonusType.unlock_multi_pvp.IsLocked() ? null : EntityRepository.Get<MultiPvpEntity>();

    public void InventoryCapacityFull(LocalNotificationData row)
    {
        // An inventory that is already full gets no reminder, and the time is calculated only once
        // the first stage start has been answered.
        if (EntityRepository.Get<PlayerEquipmentEntity>() is { IsInventoryCapacityFull: false }
            && EntityRepository.Get<ProduceEntity>() is { IsRespondedFirstProduceStageStart: true } produce)
            Schedule(row, WorldName, produce.CalcInventoryCapacityFullDateTime());
    }

    public void Retention(LocalNotificationData row)
    {
        // With a count of 2 and 3 added days, reminders fall 3 and 6 days from now. A count of 0
        // plans none.
        for (var count = 1; count <= row.RetentionCount; count++)
            Schedule(row, WorldName, ServerDateTime.Now.AddDays(count * row.RetentionAddDays));
    }

    public void RegularGameEventStart(LocalNotificationData row)
    {
        if (PlayerRankBonusType.unlock_raid.IsLocked())
            return;
        foreach (var opening in MasterDataManager.Current.RaidRegularOpenTime)
        {
            if (opening.StartAt is not { } startAt)
                return;
            // A start at 12:00 that has passed by 15:00 is moved to 12:00 on the next day.
            ScheduleNotification(row.Message, startAt < ServerDateTime.Now ? startAt.AddDays(1) : startAt);
        }
    }

    public void MultiPvpNextWeekEntry(LocalNotificationData row)
    {
        // TimeSpan.MinValue marks a time that is not set.
        var time = MultiPvpTimeSettingType.next_entry_local_notification_time.ToTimeOfDay();
        if (MultiPvp?.NextWeek is not { } next || time == TimeSpan.MinValue)
            return;
        var sundayEvening = DayOfWeekType.sunday.ToWeekDate(next.StartAt.Date.AddDays(-7)) + time;
        // The evening is first taken in the device's zone: 20:00 is 11:00 UTC at UTC+9, but 04:00
        // UTC on the next day at UTC-8.
        DateTimeOffset at = new(sundayEvening, DeviceZone.GetUtcOffset(sundayEvening));
        // Far west of the server, the entries close before it is evening.
        Schedule(row, next.EndEntryAt, at < next.EndEntryAt ? at : new(sundayEvening, ServerDateTime.ServerTimeZone));
    }

    public void MultiPvpStartBattle(LocalNotificationData row)
    {
        if (MultiPvp is not { } round)
            return;
        // The next week is considered only when the current one has no battle left to announce,
        // and then both entry conditions must hold.
        if (IsNotOverYetMultiPvpWeekBattle())
            ScheduleMultiPvpStartBattle(row, round.Overview.current_multi_pvp_entry, round.CurrentWeek!.StartAt.Date);
        else if (round is { NextWeek: { } next, CanEntryByDeck: true, CanEntryByLimitedMission: true })
            ScheduleMultiPvpStartBattle(row, round.Overview.next_multi_pvp_entry, next.StartAt.Date);
    }

    public void ScheduleMultiPvpStartBattle(LocalNotificationData row, MultiPvpOverviewEntry entry, DateTime baseWeekDate)
    {
        foreach (var day in entry.BattleDays)
            Schedule(row, day.Day, day.GetStartBattleAt(baseWeekDate));
    }

    public static bool IsNotOverYetMultiPvpWeekBattle()
    {
        // True implies a CurrentWeek, and MultiPvpStartBattle relies on that when it reads the
        // week without a null check.
        if (MultiPvp is not { CurrentWeek: { } week, Overview.current_multi_pvp_entry: var entry } round)
            return false;
        // Without a LastDay the comparison with null is false, so a matched week then does not
        // count as running.
        return (!entry.is_first_half && round.IsStandbyMatchingFriday)
            || (round.IsMatched && ServerDateTime.Now < entry.LastDay?.GetStartBattleAt(week.StartAt.Date));
    }

    public void MultiPvpArrival(LocalNotificationData row)
    {
        if (MultiPvp is not { IsMatched: true })
            return;
        foreach (var team in StoredLists.ReadArray<MultiPvpArrivalTeamModel>(PlayerPrefsKeys.MultiPvpArrivalAttackTeams))
        {
            if (MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(team.siteId) is { } site)
                Schedule(row, site.Name, team.ArrivalAt);
        }
    }

    // What is past or unset is dropped here, before the quiet hours could move it into the future.
    void Schedule(LocalNotificationData row, object argument, DateTimeOffset at)
    {
        // A time equal to now passes here, but ScheduleNotification drops it unless the quiet
        // hours have moved it on.
        if (at >= ServerDateTime.Now)
            ScheduleNotification(LocalizationText.TryFormat(row.Message, argument), at);
    }
}

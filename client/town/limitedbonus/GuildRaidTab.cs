/*
 * Shows the current guild raid: the boss's avatar, the advantages against it and a row of days.
 * UpdateTab looks up the schedule, fills the days and ends by selecting today. Select, which a
 * click on a day also runs, writes that day's period and the state of its rounds.
 */
using Korvane.Town.Guild.GuildRaid;

namespace Korvane.Town.LimitedBonus;

/// <summary>The Big Catch's week: its days, the two casts of each, and the element and the weapon that do more against it.</summary>
public sealed class GuildRaidTab : TabBase
{
    public Node content = null!;
    public Node goEmpty = null!;
    public AvatarLargeMask avatarLarge = null!;
    public BonusAvatarName avatarName = null!;
    public Text periodText = null!;
    public List<BonusGuildraidScheduleThumbnail> scheduleThumbnails = [];

    /// <summary>One for each of a day's tries: whether it has been taken.</summary>
    public List<Text> rounds = [];

    public BonusAdvantageRow elementRow = null!;
    public BonusAdvantageRow weaponRow = null!;

    public static void ShowAdvantages(
        BonusAdvantageRow elementRow, BonusAdvantageRow weaponRow, GuildRaidBossData boss, GuildRaidScheduleData? schedule)
    {
        var element = LocalizationText.Get($"unit_element_type_{boss.BonusElementType}");
        elementRow.Setup(Marks.Of(boss.BonusElementType), element, boss.BonusElementTypeDamageUpRate);
        // Stays off without a weapon correction; with one, Setup switches the row on again if its
        // rate is above zero.
        weaponRow.Node.SetActive(false);
        if (schedule?.DamageCorrectionSchedule is { } weapon)
            weaponRow.Setup(Marks.Of(weapon.WeaponType), weapon.WeaponType.ToName(), weapon.DamageUpRate);
    }

    public override void UpdateTab()
    {
        var schedule = GuildRaidUtility.GetCurrentGuildRaidSchedule();
        var boss = schedule?.GuildRaidBossSchedule?.GuildRaidBoss;
        // Any missing link, from the schedule to the unit's avatar, makes this null and brings up
        // the empty state.
        var avatar = boss?.SubUnit?.FirstAvatar;
        content.SetActive(avatar is not null);
        goEmpty.SetActive(avatar is null);
        this.PublishInTown(new CheckAssertMessage(avatar is null));
        if (schedule is null || boss is null || avatar is null)
            return;
        avatarLarge.Setup(boss.SubUnitId);
        avatarName.Setup(avatar);
        ShowAdvantages(elementRow, weaponRow, boss, schedule);
        // DayOfWeek counts from Sunday as 0. With seven thumbnails, Monday gives (1 + 6) % 7 = 0,
        // Wednesday 2 and Sunday 6.
        var sinceMonday = ((int)GameDay.Today.DayOfWeek + 6) % scheduleThumbnails.Count;
        foreach (var (index, day) in scheduleThumbnails.Index())
        {
            var date = GameDay.Today.AddDays(index - sinceMonday);
            // A day after the schedule's end gets no avatar and so becomes Prepare, which Select
            // refuses.
            day.Setup(date, date <= GameDay.Of(schedule.EndAt) ? avatar : null);
        }
        // Must follow the loop, because Select reads the date and state that Setup gives each day.
        Select(scheduleThumbnails[sinceMonday]);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var day in scheduleThumbnails)
            day.button.OnClickUp.AddListener(() => Select(day));
    }

    void Select(BonusGuildraidScheduleThumbnail chosen)
    {
        // A refused day only brings a toast; the earlier choice and its texts stay.
        if (chosen.CastState is CastState.Past or CastState.Prepare)
        {
            this.ShowLocalizedToast(chosen.CastState == CastState.Past ? "bonus.catch.past" : "bonus.catch.unknown");
            return;
        }
        scheduleThumbnails.ForEach(day => day.button.SetStateOn(day == chosen));
        var start = chosen.Date + GameDay.ChangeDayClock;
        // A game day ends one second before the next begins: with a change at 5:00 it would run to
        // 4:59:59 on the following calendar day.
        periodText.Format(start, start.AddDays(1).AddSeconds(-1));
        var tries = EntityRepository.Get<GuildRaidEntity>().ChallengeOverview;
        foreach (var (index, round) in rounds.Index())
        {
            // The first match wins, so a future day is "later" whatever the tries say. Tries are
            // used up from the front: of 3 rounds with 1 remaining, indexes 0 and 1 are "taken"
            // and 2 is "open".
            var state = chosen.CastState == CastState.Future ? "later"
                : !tries.can_join_battle ? "shut"
                : index < rounds.Count - tries.remaining_challenge_count ? "taken" : "open";
            round.SetLocalizationKey($"bonus.catch.round.{state}");
        }
    }
}

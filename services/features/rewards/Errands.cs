/*
 * Joins the mission tables with the goals from a sheet and with the player's tallies into one list
 * of errands, Open, which the other members filter or announce from. Make reads the progress of
 * one mission, and WithPoints then fills in the missions that count points. An Errand carries the
 * tally it was read from, and MarkReceived and Announce write to that. The list is built once and
 * an errand's IsReceived is fixed when it is made, so a new Errands is needed to see a reward as
 * collected.
 */
using static Korvane.Network.Apis.MissionCategory;

namespace Korvane.Services;

/// <summary>
/// All missions that are open to a player at one moment. Progress is never stored: it is read from tallies and standings.
/// </summary>
sealed class Errands(Player player, DateTimeOffset now)
{
    const string CountGroups = "CountGroups";

    /// <summary>
    /// Must stay above Goals and Openings, since static fields are set in the order of the text and
    /// both read it.
    /// </summary>
    static readonly List<Sheet.Line> Lines = Sheets.Read("ErrandGoals");

    /// <summary>
    /// The columns after the first two list mission ids, and the column's name is half of the key.
    /// An id listed twice in a column fails when the class is first used, a missing one when Open
    /// is built.
    /// </summary>
    static readonly Dictionary<(string Column, int Id), Goal> Goals = (
        from line in Lines
        from column in line.Sheet.Columns.Skip(2)
        from id in line.Ids(column)
        select KeyValuePair.Create((column, id), Enum.Parse<Goal>(line["Goal"]))).ToDictionary();

    /// <summary>
    /// Goals without an entry here need no unlocking.
    /// </summary>
    static readonly Dictionary<Goal, PlayerRankBonusType> Openings = Lines.Where(line => line["Opening"] is not "")
        .ToDictionary(line => Enum.Parse<Goal>(line["Goal"]), line => Enum.Parse<PlayerRankBonusType>(line["Opening"]));

    /// <summary>
    /// Worked out on the first Presence goal and shared by the rest.
    /// </summary>
    readonly Lazy<int> presence = new(() => player.Presence);

    /// <summary>
    /// WithPoints is applied to the daily missions, to each campaign and to the limited missions
    /// separately, so points from one do not count in another.
    /// </summary>
    public List<Errand> Open => field ??=
    [
        .. Tables.MainMission.Where(row => row.StartAt <= now)
            .Select(row => Make(main, 0, row.MissionGroupId, row, Goals[(CountGroups, row.CountGroupId)], player.Ever)),
        .. WithPoints(
            from row in Tables.DailyMission
            let goal = Goals[(nameof(daily), row.Id)]
            where !Openings.TryGetValue(goal, out var opening) || player.HasUnlocked(opening)
            select Make(daily, 0, row.Id, row, goal, player.Today.Deeds)),
        .. Campaigns.SelectMany(term => WithPoints(OfCampaign(term))),
        .. player.SeesEvents ? WithPoints(Limited()).Concat(Pickups()).Concat(OfPerformers()) : [],
    ];

    /// <summary>
    /// Term.Of gives null for a campaign that is not running for this player, and OfType drops it.
    /// </summary>
    public IEnumerable<Term> Campaigns => Tables.CampaignMissionSchedule
        .Select(row => Term.Of(row.Id, row.CampaignType, row.StartAt, row.EndAt, player, now)).OfType<Term>();

    /// <summary>
    /// Without a schedule id each errand is compared with its own, so the category alone decides.
    /// </summary>
    public List<Errand> Of(MissionCategory category, int? scheduleId = null) =>
        Open.FindAll(errand => errand.Category == category && errand.ScheduleId == (scheduleId ?? errand.ScheduleId));

    public static void MarkReceived(Errand errand) => errand.Deeds.ReceivedErrands.Add(errand.Key);

    /// <summary>What was collected for the errands of one season.</summary>
    public static int PointsOfLimited(Season season) => Tables.LimitedMission
        .Where(row => season.Deeds.ReceivedErrands.Contains(Errand.KeyOf(limited, row))).Sum(row => row.Point);

    /// <summary>Those that have been achieved since the last answer that told of any.</summary>
    public MissionAchievedEntity[] Announce() => [..
        from errand in Open
        where errand.IsReceivable && errand.Deeds.AnnouncedErrands.Add(errand.Key)
        select new MissionAchievedEntity { mission_category = (int)errand.Category, mission_id = errand.Mission.Id }];

    /// <summary>Points are earned when a mission's reward is collected.</summary>
    static IEnumerable<Errand> WithPoints(IEnumerable<Errand> errands)
    {
        // Made a list because it is gone through twice: the sum must be complete before the first
        // errand is handed on.
        var all = errands.ToList();
        // With missions of 10 and 20 points collected, those with the Points goal stand at 30.
        // Achieved but uncollected ones add nothing.
        var points = all.Where(errand => errand.IsReceived).Sum(errand => errand.Mission.Point);
        return all.Select(errand => errand.Goal == Goal.Points ? errand with { Progress = points } : errand);
    }

    /// <summary>
    /// Day 1 is open from the start. Day 3 is locked while one day has passed, as 3 &gt; 2, and
    /// opens after two.
    /// </summary>
    IEnumerable<Errand> OfCampaign(Term term) =>
        from day in Tables.CampaignMissionGroup.AllWith(row => row.ScheduleId, term.Id)
        from row in Tables.CampaignMission.AllWith(row => row.MissionGroupId, day.Id)
        select Make(campaign, term.Id, day.Id, row, Goals[(CountGroups, row.CountGroupId)], term.Deeds)
            with
        { IsLocked = day.Day > now.DaysSince(term.StartsAt) + 1 };

    /// <summary>
    /// Should schedules overlap, the first in the table is used.
    /// </summary>
    IEnumerable<Errand> Limited() =>
        from schedule in Tables.LimitedMissionSchedule.Where(row => now.IsWithin(row.StartAt, row.EndAt)).Take(1)
        from chain in Tables.LimitedMissionGroup.AllWith(row => row.ScheduleId, schedule.Id)
        from row in Tables.LimitedMission.AllWith(row => row.MissionGroupId, chain.Id)
        select Make(limited, schedule.Id, chain.Id, row, Goals[(nameof(limited), row.Id)], player.Season.Deeds);

    IEnumerable<Errand> Pickups() =>
        from schedule in Tables.PickupMissionSchedule.Where(row => now.IsWithin(row.StartAt, row.EndAt))
        from row in Tables.PickupMission.AllWith(row => row.ScheduleId, schedule.Id)
        select Make(pickup, schedule.Id, 0, row, Goals[(nameof(pickup), row.Id)], player.Season.Deeds);

    /// <summary>
    /// The cast to int? makes Max give null, not throw, when the player has no performer of this
    /// unit; the mission is then locked. Of several performers the highest Billing counts. The
    /// progress from Make is replaced, as these goals concern one unit.
    /// </summary>
    IEnumerable<Errand> OfPerformers() =>
        from row in Tables.UnitCampaignMission
        let unitId = Tables.SubUnitAvatar.Row(row.AvatarId).WearableSubUnitId
        let billing = player.Troupe.Where(one => one.UnitId == unitId).Max(one => (int?)one.Billing)
        let goal = Goals[(nameof(unit_campaign), row.MissionGroupId)]
        select Make(unit_campaign, row.MissionGroup!.ScheduleId, row.MissionGroupId, row, goal, player.Ever) with
        {
            IsLocked = billing is null,
            Progress = goal == Goal.Billing ? billing ?? 0 : player.DrillsByUnitId.GetValueOrDefault(unitId),
        };

    /// <summary>
    /// The named goals are standings of the player and ignore the tally. The others are counted in
    /// the tally passed in, so one goal can stand differently today, this season and overall.
    /// </summary>
    Errand Make(MissionCategory category, int scheduleId, int groupId, IMission mission, Goal goal, Tally deeds)
    {
        var progress = goal switch
        {
            Goal.Scene => player.ClearedScene,
            Goal.Rank => player.Rank,
            Goal.Presence => presence.Value,
            Goal.Performers => player.MetUnitIds.Count(),
            _ => deeds[goal],
        };
        return new(category, scheduleId, groupId, mission, goal, progress, deeds);
    }
}

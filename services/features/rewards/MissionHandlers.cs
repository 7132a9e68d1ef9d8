/*
 * Answers what the mission screens ask and pays out the missions a player collects. A request
 * builds an Errands for the player and the moment, picks a category from it and turns the errands
 * into records. Missions on Goal.Points are kept apart from the tasks: Tasks leaves them out, and
 * Points shows them beside the points earned. Pickups and UnitCampaigns take a ready Errands, so
 * that the home screen can use one for both.
 */
namespace Korvane.Services;

static class MissionHandlers
{
    const string Closed = "Korvane.Mission.NotWithinPeriodError";
    const int FeaturedAuditionMenu = 1;

    public static MissionListResponse List(MissionListRequest request, Call call)
    {
        var errands = new Errands(call.Player, call.Now);
        var (daily, limited) = (errands.Of(MissionCategory.daily), errands.Of(MissionCategory.limited));
        // GroupBy keeps the order in which Of lists the errands, and Current depends on that order
        // to find the step to show.
        return new()
        {
            main = new() { entities = Records(errands.Of(MissionCategory.main).GroupBy(errand => errand.GroupId).Select(Current)) },
            daily = new() { schedule_id = 1, entities = Records(Tasks(daily)), point_info = Points(daily) },
            limited = new()
            {
                schedule_id = limited.FirstOrDefault()?.ScheduleId ?? 0,
                point_info = Points(limited),
                mission_groups = [.. Tasks(limited).GroupBy(errand => errand.GroupId).Select(chain => new MissionListGroup
                {
                    entity = Current(chain).ToRecord(),
                    achieved_mission_count = chain.Count(errand => errand.IsReceived),
                    total_mission_count = chain.Count(),
                    current_mission_point = Earned(chain),
                    total_mission_point = chain.Sum(errand => errand.Mission.Point),
                })],
            },
        };
    }

    public static MissionReceiveResponse Receive(MissionReceiveRequest request, Call call)
    {
        var errands = new Errands(call.Player, call.Now);
        var open = errands.Of((MissionCategory)request.mission_category);
        // Without this an empty list would skip the loop and be answered as a success.
        if (request.mission_ids is [])
            throw Refusal.Impossible("No errand was named.");
        foreach (var id in request.mission_ids.Distinct())
        {
            // An id that is unknown, from another category or not ready to collect gets the same
            // refusal.
            var errand = open.Find(errand => errand.Mission.Id == id && errand.IsReceivable) ?? throw new Refusal(Closed);
            Errands.MarkReceived(errand);
            call.Ledger.Give(Tables.MissionReward.AllWith(row => row.GroupId, errand.Mission.RewardGroupId)
                .Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity)));
            // Goal.DailyPoints is the count that the Tour Book weighs its steps against. A daily
            // mission worth 20 points moves it on by 20 when collected, not when achieved.
            if (errand.Category == MissionCategory.daily)
                call.Player.Count(Goal.DailyPoints, errand.Mission.Point);
        }
        return new();
    }

    public static MissionCampaignListResponse ListCampaign(MissionCampaignListRequest request, Call call)
    {
        var errands = new Errands(call.Player, call.Now);
        var term = errands.Campaigns.FirstOrDefault(term => term.Id == request.schedule_id) ?? throw new Refusal(Closed);
        var all = errands.Of(MissionCategory.campaign, term.Id);
        // Several mission groups can share a day. The lock is read from the first errand of the
        // day alone, so all errands of one day must open together.
        return new()
        {
            campaign = new()
            {
                schedule_id = term.Id,
                start_at = term.StartsAt.ToISOString(),
                end_at = term.EndsAt.ToISOString(),
                point_info = Points(all),
                day_groups = [.. Tasks(all).GroupBy(errand => Tables.CampaignMissionGroup.Row(errand.GroupId).Day)
                    .Select(day => new MissionListDayGroup { day = day.Key, is_locked = day.First().IsLocked, entities = Records(day) })],
            },
        };
    }

    /// <summary>
    /// Builds all the pickups and keeps the one asked for, so its content matches the home screen.
    /// Array.Find gives null when none fits, and that becomes the refusal.
    /// </summary>
    public static MissionPickupListResponse ListPickup(MissionPickupListRequest request, Call call) => new()
    {
        pickup = Array.Find(Pickups(new(call.Player, call.Now)), pickup => pickup.schedule_id == request.schedule_id)
            ?? throw new Refusal(Closed),
    };

    public static MissionUnitCampaignListResponse ListUnitCampaigns(MissionUnitCampaignListRequest request, Call call) =>
        new() { campaigns = UnitCampaigns(new(call.Player, call.Now), call.Now) };

    public static MissionUnitCampaignDetailResponse DetailUnitCampaign(MissionUnitCampaignDetailRequest request, Call call)
    {
        // The cast needs a UnitCampaignMissionData behind each errand of this category. ToLookup
        // runs at once, and a schedule without errands gives an empty lookup, which is refused
        // below.
        var byAvatar = new Errands(call.Player, call.Now).Of(MissionCategory.unit_campaign, request.schedule_id)
            .ToLookup(errand => ((UnitCampaignMissionData)errand.Mission).AvatarId);
        return byAvatar.Count == 0 ? throw new Refusal(Closed) : new()
        {
            campaign = new()
            {
                schedule_id = request.schedule_id,
                end_at = EndOfUnitCampaigns(call.Now),
                gacha_end_at = EndOfUnitCampaigns(call.Now),
                gacha_menu_group_id = FeaturedAuditionMenu,
                is_open_gacha = true,
                target_avatar_ids = [.. byAvatar.Select(avatar => avatar.Key)],
                avatar_groups = [.. byAvatar.Select(avatar =>
                    new MissionListAvatarGroup
                    {
                        avatar_id = avatar.Key, is_locked = avatar.First().IsLocked, entities = Records(avatar),
                    })],
            },
        };
    }

    /// <summary>
    /// The schedules are found through their errands, so one without errands does not show up.
    /// </summary>
    public static MissionListPickup[] Pickups(Errands errands) => [..
        from missions in errands.Of(MissionCategory.pickup).GroupBy(errand => errand.ScheduleId)
        let schedule = Tables.PickupMissionSchedule.Row(missions.Key)
        select new MissionListPickup
        {
            schedule_id = schedule.Id,
            start_at = schedule.StartAt.ToISOString(),
            end_at = schedule.EndAt.ToISOString(),
            entities = Records(missions),
            is_show_badge = missions.Any(errand => errand.IsReceivable),
        }];

    /// <summary>
    /// The end is worked out from now and not from a schedule row, so all campaigns in one answer
    /// share the same end_at.
    /// </summary>
    public static MissionListOpenedUnitCampaign[] UnitCampaigns(Errands errands, DateTimeOffset now) => [..
        from missions in errands.Of(MissionCategory.unit_campaign).GroupBy(errand => errand.ScheduleId)
        select new MissionListOpenedUnitCampaign
        {
            schedule_id = missions.Key,
            gacha_menu_group_id = FeaturedAuditionMenu,
            end_at = EndOfUnitCampaigns(now),
            is_show_badge = missions.Any(errand => errand.IsReceivable),
        }];

    /// <summary>The client watches the missions on Presence itself, since no request tells when it changes.</summary>
    public static MissionAchievementStatus[] PresenceStatuses(Call call) => [..
        from errand in new Errands(call.Player, call.Now).Open
        where errand.Goal == Goal.Presence
        let at = call.Now.ToISOString()
        select new MissionAchievementStatus
        {
            // No time of completion is looked up: a finished mission gets the time of this call,
            // an unfinished one an empty string. A collected mission counts as achieved too.
            mission_category = (int)errand.Category,
            mission_id = errand.Mission.Id,
            achieved_at = errand.IsReceived || errand.IsReceivable ? at : "",
            received_at = errand.IsReceived ? at : "",
        }];

    /// <summary>Their schedule has no dates: they run from month to month.</summary>
    static string EndOfUnitCampaigns(DateTimeOffset now) => now.EndOfMonth.ToISOString();

    /// <summary>Of a chain, only the first step that was not collected is shown, or else the last.</summary>
    static Errand Current(IEnumerable<Errand> chain) => chain.FirstOrDefault(errand => !errand.IsReceived) ?? chain.Last();

    /// <summary>
    /// Left in, the missions on points would show up twice, here and in Points, and swell the
    /// mission counts of a limited group.
    /// </summary>
    static IEnumerable<Errand> Tasks(List<Errand> errands) => errands.Where(errand => errand.Goal != Goal.Points);

    /// <summary>
    /// Points count once a mission is collected: of missions worth 10, 20 and 30 with the first two
    /// collected, the sum is 30.
    /// </summary>
    static int Earned(IEnumerable<Errand> errands) => errands.Where(errand => errand.IsReceived).Sum(errand => errand.Mission.Point);

    /// <summary>
    /// The sum covers all the errands handed in, while the entities are the Goal.Points missions
    /// alone. Handing in the result of Tasks would therefore leave the entities empty.
    /// </summary>
    static MissionPointInfo Points(List<Errand> errands) =>
        new() { current_point = Earned(errands), entities = Records(errands.Where(errand => errand.Goal == Goal.Points)) };

    static MissionListEntity[] Records(IEnumerable<Errand> errands) => [.. errands.Select(errand => errand.ToRecord())];
}

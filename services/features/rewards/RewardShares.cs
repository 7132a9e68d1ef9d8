/*
 * Fills in the reward parts of two larger answers, one overload for the player's initial data and
 * one for the home screen. It keeps no state: most values come from the other reward handlers, and
 * the home overload hands them one Errands to read from.
 */
namespace Korvane.Services;

static class RewardShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        response.active_passes = SeasonTicketHandlers.Active(call);
        response.achievement_status = MissionHandlers.PresenceStatuses(call);
    }

    public static void Share(HomeResponse response, Call call)
    {
        var errands = new Errands(call.Player, call.Now);
        var unitCampaigns = MissionHandlers.UnitCampaigns(errands, call.Now);
        // The pattern after "is" spans all three categories, so IsReceivable is required of each.
        // Pickups and campaigns carry their own badges below.
        response.has_mission = errands.Open.Exists(errand =>
            errand.IsReceivable && errand.Category is MissionCategory.main or MissionCategory.daily or MissionCategory.limited);
        response.has_stage_up_pass_reward = SeasonTicketHandlers.Active(call).Any(pass => !pass.is_daily_bonus_received);
        response.stage_up_pass_period_pass_group_ids = SeasonTicketHandlers.GroupsToClimb(call);
        response.latest_stage_up_pass_open_at = call.Player.StartedAt.ToISOString();
        response.opened_campaign_missions = [..
            from term in errands.Campaigns
            let missions = errands.Of(MissionCategory.campaign, term.Id)
            select new MissionListOpenedCampaign
            {
                schedule_id = term.Id,
                end_at = term.EndsAt.ToISOString(),
                is_show_badge = missions.Exists(errand => errand.IsReceivable),
            }];
        response.pickup_missions = MissionHandlers.Pickups(errands);
        response.mission_pass_campaign_badge_list =
            call.Player.HasOpened(StageLocks.StageUpPass) ? TourBookHandlers.Badges(errands) : [];
        // Max over an empty array of strings gives null, hence the empty string. UnitCampaigns
        // gives all entries the same end, so comparing them as text cannot pick a wrong one.
        response.unit_campaign_badge_info = new()
        {
            is_open_unit_campaign = unitCampaigns.Length > 0,
            opened_unit_campaign_max_end_at = unitCampaigns.Max(campaign => campaign.end_at) ?? "",
            achieved_schedule_ids = [.. unitCampaigns.Where(campaign => campaign.is_show_badge).Select(campaign => campaign.schedule_id)],
        };
    }
}

/*
 * Three timed buttons for missions. Each Setup takes a record from the server, keeps its id for
 * the click, and hands the badge and the end time to the Setup of the base class. The pickup and
 * seven days buttons need a schedule from the master data for their icon and hide if it is
 * missing. The pass opens its view directly, while the other two send a request and open theirs
 * from the answer.
 */
namespace Korvane.Common.GlobalMenu;

public sealed class MissionPassButton : SometimesLeftButtonBase
{
    int campaignId;

    public void Setup(MissionPassCampaignBadge campaign)
    {
        campaignId = campaign.campaign_id;
        // Its layout has a look for each kind of pass.
        foreach (var kind in Enum.GetValues<MissionPassCampaignType>())
            Node.SetState(kind.ToString(), campaign.campaign_type == (int)kind);
        Setup(campaign.has_unreceived_reward, campaign.EndAt);
    }

    protected override void OnClickButton() =>
        ViewDirector.Current.Push("TownMissionPass", new TownMissionPassProperties { CampaignId = campaignId });
}

public sealed class MissionPickupButton : SometimesLeftButtonBase
{
    int scheduleId;

    public void Setup(MissionListPickup pickup)
    {
        scheduleId = pickup.schedule_id;
        if (MasterDataManager.Current.PickupMissionSchedule.FirstOrDefaultWithErrorLog(scheduleId) is not { } schedule)
        {
            Hide();
            return;
        }
        ShowIcon(PathType.PickupMissionIcon, schedule.HomeButtonResourceId);
        // The badge shows if either the server's record or the player's own missions call for it.
        var isAchieved = EntityRepository.GetOrNull<PlayerInstantMissionEntity>()?.IsPickupScheduleBadge(scheduleId) == true;
        Setup(pickup.is_show_badge || isAchieved, pickup.EndAt);
    }

    protected override void OnClickButton() => this.Send(new MissionPickupListRequest { schedule_id = scheduleId }, answer =>
        ViewDirector.Current.Push("TownMissionPickup", new TownMissionPickupProperties { ScheduleId = answer.pickup.schedule_id }));
}

public sealed class SevenDaysChallengeButton : SometimesLeftButtonBase
{
    int scheduleId;

    static PlayerInstantMissionEntity? Missions => EntityRepository.GetOrNull<PlayerInstantMissionEntity>();

    public void Setup(MissionListOpenedCampaign campaign)
    {
        scheduleId = campaign.schedule_id;
        // Comes before IsCampaignScheduleBadge is asked below, so that the answer rests on the
        // updated status.
        Missions?.UpdateCampaignMissionStatus(scheduleId);
        if (MasterDataManager.Current.CampaignMissionSchedule.FirstOrDefaultWithErrorLog(scheduleId) is not { } schedule)
        {
            Hide();
            return;
        }
        ShowIcon(PathType.CampaignMissionHomeButton, schedule.ResourceHomeButtonId);
        Setup(campaign.is_show_badge || Missions?.IsCampaignScheduleBadge(scheduleId) == true, campaign.EndAt);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // After Setup only the player's own missions decide; the server's flag is not kept.
        On<UpdateOpenedCampaignMissionMessage>(() => badge.SetActive(Missions?.IsCampaignScheduleBadge(scheduleId) == true));
    }

    protected override void OnClickButton()
    {
        // Setup may give this button another schedule before the answer comes. The copy keeps the
        // badge and the view with the one that was clicked.
        var id = scheduleId;
        badge.SetActive(false);
        this.Send(new MissionCampaignListRequest { schedule_id = id }, _ =>
        {
            Home?.OnUpdateCampaignMissionBadge(id, false);
            ViewDirector.Current.Push("TownSevenDaysChallenge", new TownSevenDaysChallengeProperties { ScheduleId = id });
        });
    }
}

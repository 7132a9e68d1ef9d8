/*
 * Runs the campaign screen: it requests the list when it appears, sorts it for the poster grid and
 * shows the details of the selected campaign. Poster clicks, which arrive as messages, and list
 * answers both end in Select, which shows a cached detail or requests it. ShowDetail puts the
 * campaign into the cache and the mission entity before the panel and buttons read from them. The
 * poster callback, the cache lookups and the gacha button share selectedId.
 */
using Korvane.Town;
using Korvane.Town.Gacha;
using Korvane.Town.Mission;

namespace Pellox.Town.MissionUnitCampaign;

public sealed class TownMissionUnitCampaignProperties : Properties
{
    /// <summary>The campaign to show first.</summary>
    public int ScheduleId { get => Get<int>("KeyScheduleId"); set => Set("KeyScheduleId", value); }
}

/// <summary>The campaigns that reward growing one or two performers: their posters, and the errands of the chosen one.</summary>
public sealed class TownMissionUnitCampaignLayer : MissionListLayer<TownMissionUnitCampaignProperties>
{
    const string GachaViewName = "TownGachaTop";

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll banners = null!;
    public MissionUnitCampaignDetail detail = null!;
    public Node emptyNotice = null!;
    public CommonPushButton allReceiveButton = null!;
    public CommonPushButton gachaButton = null!;

    readonly Dictionary<int, MissionListUnitCampaign> openedDetailCampaign = [];
    MissionListOpenedUnitCampaign[] sortedCampaigns = [];
    int selectedId;

    /// <summary>
    /// Without a view of that name the chain yields null, which does not equal Result, so the
    /// answer is false.
    /// </summary>
    static bool IsShowingGachaResult => ViewDirector.Views.FirstOrDefault(view => view.Name == GachaViewName)
        ?.Properties.As<TownGachaPropertiesBase>().CurrentGachaSceneType == GachaSceneType.Result;

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        this.WhileShown<ClickBannerMessage>(message => Select(message.ScheduleId));
        banners.Fill<MissionUnitCampaignBannerCell>(cell =>
            cell.Setup(sortedCampaigns[cell.Index], isSelected: sortedCampaigns[cell.Index].schedule_id == selectedId));
        allReceiveButton.OnClickUp.AddListener(() => AllReceive(MissionCategory.unit_campaign));
        gachaButton.OnClickUp.AddListener(GoToGacha);
        selectedId = Properties.ScheduleId;
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(new MissionUnitCampaignListRequest(), answer =>
    {
        this.OpenUntilClosed(dialog);
        ShowList(answer);
    });

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (ChangesNothing(viewName) || dialog.DialogState != DialogState.Opened)
            return;
        // Receiving rewards outdates the cached detail of the selected campaign. Removing it makes
        // Select, at the end of ShowList, request it again; the other campaigns stay cached.
        if (viewName == "CommonItemReceivedDialog")
            openedDetailCampaign.Remove(selectedId);
        this.Send(new MissionUnitCampaignListRequest(), ShowList);
    }

    void ShowList(MissionUnitCampaignListResponse answer)
    {
        sortedCampaigns = [.. answer.campaigns.OrderBy(campaign => campaign.Schedule?.SortOrder)];
        // GetOrNull with ?. skips an entity that does not exist yet instead of creating work for
        // it.
        EntityRepository.GetOrNull<PlayerInstantMissionEntity>()?.ClearCacheUnitCampaignAchievements();
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForUnitCampaignMission(
            [.. sortedCampaigns.Where(campaign => campaign.is_show_badge).Select(campaign => campaign.schedule_id)]);
        emptyNotice.SetActive(sortedCampaigns is []);
        banners.Setup(sortedCampaigns.Length);
        HideDetail();
        if (sortedCampaigns is [])
            return;
        // FindIndex gives -1 if the selected id is not in the list, and Max turns that into 0, the
        // first poster. An unknown ScheduleId in the properties ends up there too.
        var index = Math.Max(0, Array.FindIndex(sortedCampaigns, campaign => campaign.schedule_id == selectedId));
        banners.ScrollToViewIndex(index, isFitToTop: true);
        Select(sortedCampaigns[index].schedule_id);
    }

    void Select(int scheduleId)
    {
        selectedId = scheduleId;
        // Has to follow the assignment of selectedId, because the fill callback compares each
        // poster's schedule id with it.
        banners.Refresh(isAllCell: true);
        HideDetail();
        // A cached detail appears at once. Otherwise the panel stays hidden and both buttons stay
        // disabled until an answer reaches ShowDetail.
        if (openedDetailCampaign.TryGetValue(scheduleId, out var known))
            ShowDetail(known);
        else
            this.Send(new MissionUnitCampaignDetailRequest { schedule_id = scheduleId }, answer => ShowDetail(answer.campaign));
    }

    void HideDetail()
    {
        detail.Node.SetActive(false);
        allReceiveButton.IsInteractable = gachaButton.IsInteractable = false;
    }

    void ShowDetail(MissionListUnitCampaign campaign)
    {
        // The assignment yields the campaign, so one statement caches it and updates the entity.
        // The update comes first because the mission cells and IsReceiveReward below read from
        // that entity.
        Missions.Update(openedDetailCampaign[campaign.schedule_id] = campaign);
        detail.Setup(campaign);
        (allReceiveButton.IsInteractable, gachaButton.IsInteractable) = (Missions.IsReceiveReward(MissionCategory.unit_campaign), true);
        // Only the colour tells that the gacha is closed or already showing a result. The button
        // stays clickable so that GoToGacha can give the reason in a toast.
        gachaButton.SetColor(campaign.is_open_gacha && !IsShowingGachaResult);
    }

    void GoToGacha()
    {
        var campaign = openedDetailCampaign[selectedId];
        if (IsShowingGachaResult)
            this.ShowLocalizedToast("TownUnitCampaignMissionLayer-ShowingGachaResult-Message");
        else if (!campaign.is_open_gacha)
            this.ShowLocalizedToast("TownUnitCampaignMissionLayer-OutOfTermGacha-Message");
        else
            MissionTransition.Arrive(GachaViewName, new TownGachaTopProperties { MenuId = campaign.gacha_menu_group_id });
    }
}

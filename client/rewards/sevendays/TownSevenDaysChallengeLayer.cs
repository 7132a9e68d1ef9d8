/*
 * Shows the missions of one campaign schedule by day and tab, and lets their rewards be collected.
 * On first appearing it opens at once if Missions already holds this schedule, or else requests it
 * first. Setup redraws everything from Missions and ends in Select, which sets the day, tab and
 * mission list that the scroll cells and UpdateTabs read. Day clicks, arriving as ClickDayMessage,
 * and tab clicks end in Select too.
 */
namespace Korvane.Town.Mission;

/// <summary>A campaign of errands over several days, each day with its tabs.</summary>
public sealed class TownSevenDaysChallengeLayer : MissionListLayer<TownSevenDaysChallengeProperties>
{
    /// <summary>
    /// Asks for no particular tab. Select passes it to the group lookup and then stores the tab of
    /// the group that was found; it stays only if there is none.
    /// </summary>
    const int AnyTab = -1;

    public CommonUniqueDialog dialog = null!;
    public UITextureLoader banner = null!;
    public CommonPushButtonGroup tabGroup = null!;
    [Below] public List<SevenDaysChallengeTab> tabs = [];
    public InfiniteGridScroll missionScroll = null!;
    public InfiniteGridScroll dayScroll = null!;
    public CommonPushButton allReceiveButton = null!;
    public CommonPushButton tipsButton = null!;
    public MissionPointBonus pointBonus = null!;
    public Text termText = null!;

    /// <summary>
    /// The scroll cells index into missions and days, so each array must be replaced before its
    /// scroll is set up with the new length.
    /// </summary>
    MissionCellBase.CellData[] missions = [];
    int[] days = [];
    int selectedDay = -1;
    int selectedTab = AnyTab;

    static MasterDataManager Tables => MasterDataManager.Current;

    CampaignMissionTipsData? Tips => Tables.CampaignMissionTips.FirstWith(row => row.CampaignScheduleId, Properties.ScheduleId);

    /// <summary>The last open day with something to collect, or else the last open day.</summary>
    int DayToShow
    {
        get
        {
            var open = days.Where(day => !IsLocked(day)).ToList();
            // With days 1 to 5, of which 4 and 5 are locked, and rewards waiting on 1 and 2, this
            // gives 2; with no rewards waiting, 3. If every day is locked it gives the first day,
            // and with no days 0.
            return open.LastOrDefault(Missions.IsReceiveReward, open.LastOrDefault(days.FirstOrDefault()));
        }
    }

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        missionScroll.Fill<SevenDaysChallengeMissionCell>(cell => cell.Setup(missions[cell.Index]));
        dayScroll.Fill<SevenDaysChallengeDayButton>(cell => cell.Setup(days[cell.Index], selectedDay, IsLocked(days[cell.Index])));
        tabGroup.OnUpdateSelectButton.AddListener(tab => OnTab(tab.Index));
        // A day click drops the selected tab, since the new day may have other tabs.
        this.WhileShown<ClickDayMessage>(message => Select(message.DayId, AnyTab));
        allReceiveButton.OnClickUp.AddListener(() => AllReceive(MissionCategory.campaign));
        // OnTips needs Tips, so its button is hidden when the schedule has none.
        tipsButton.Node.SetActive(Tips is not null);
        tipsButton.OnClickUp.AddListener(() => OnTips(isCommon: true));
        if (Tables.CampaignMissionSchedule.FirstOrDefaultWithErrorLog(Properties.ScheduleId) is { } schedule)
            banner.Show(ResourcePaths.Format(PathType.CampaignMissionBanner, schedule.ResourceId, Locale.Current.LanguageShort));
    }

    protected override void OnLayerAppearOnce()
    {
        if (Missions.Campaign.schedule_id == Properties.ScheduleId)
            Open();
        else
            this.SendFirst(new MissionCampaignListRequest { schedule_id = Properties.ScheduleId }, _ => Open());
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Nothing is requested after views that ChangesNothing accepts, nor while the dialog is
        // not fully open.
        if (!ChangesNothing(viewName) && dialog.DialogState == DialogState.Opened)
            this.Send(new MissionCampaignListRequest { schedule_id = Properties.ScheduleId }, _ =>
            {
                // Setup runs before the prizes are received, so the view already shows the answer
                // of the request.
                Setup();
                ReceiveReachedPrizes();
            });
    }

    protected override void OnLayerExit() => Broker.Default.Publish(new UpdateOpenedCampaignMissionMessage());

    /// <summary>
    /// Counts as locked unless its group says otherwise: for a day without a group the lookup gives
    /// null, and null != false is true.
    /// </summary>
    static bool IsLocked(int day) => Missions.Campaign.day_groups.FirstWith(group => group.day, day)?.is_locked != false;

    void Open()
    {
        // Added before the dialog is opened, so that the event is not missed. The tips come up
        // unasked only until they have been read to the last page.
        dialog.OnOpened.AddListener(() =>
        {
            if (Tips is not null && !SevenDaysTipsManager.Load().HasTips(Properties.ScheduleId))
                OnTips(isCommon: false);
        });
        this.OpenUntilClosed(dialog);
        dialog.SetTitle(Tips?.Title ?? LocalizationText.Get("errands.title"));
        Setup();
    }

    void Setup()
    {
        var canReceive = allReceiveButton.IsInteractable = Missions.IsReceiveReward(MissionCategory.campaign);
        // Passes the same result on to the home data, so that its campaign badge agrees with the
        // button here.
        EntityRepository.GetOrNull<HomeEntity>()?.OnUpdateCampaignMissionBadge(Properties.ScheduleId, canReceive);
        termText.Format(Missions.Campaign.EndAt);
        pointBonus.Setup(Missions.Campaign.point_info, MissionCategory.campaign);
        days = Missions.GetCampaignMissionDays();
        dayScroll.Setup(days.Length);
        // After a reload the player stays on the same day and tab if the day still exists. On the
        // first call no day has been chosen yet, and DayToShow decides.
        Select(days.Contains(selectedDay) ? selectedDay : DayToShow, selectedTab);
    }

    void OnTab(int index)
    {
        // Ignores the tab that is already selected. UpdateTabs sets the selection of tabGroup
        // itself, and this check keeps that from leading back into Select.
        if (Missions.GetCampaignMissionTabIds(selectedDay)[index] is var tabId && tabId != selectedTab)
            Select(selectedDay, tabId);
    }

    void Select(int day, int tabId)
    {
        // The group found decides the stored day and tab, not the arguments. Without a group the
        // day is kept, the tab becomes AnyTab and the mission list is empty.
        var groupId = Missions.GetCampaignMissionGroupId(day, tabId);
        (selectedDay, selectedTab) = groupId is null ? (day, AnyTab) : Missions.GetCampaignMissionDayAndTab(groupId.Value);
        missions = groupId is null ? [] : MissionCellBase.InOrder(Missions.GetCampaignMissionsForMissionGroupId(groupId.Value));
        missionScroll.Setup(missions.Length);
        missionScroll.Refresh(isAllCell: true);
        missionScroll.ScrollToTop();
        // The day cells compare themselves with selectedDay as they are filled, so this has to
        // follow the assignment above.
        dayScroll.Refresh(isAllCell: true);
        UpdateTabs();
    }

    void UpdateTabs()
    {
        var tabIds = Missions.GetCampaignMissionTabIds(selectedDay);
        // The tab slots are fixed and the ids vary: with three slots and two ids, the slot at
        // index 2 is hidden.
        foreach (var (index, tab) in tabs.Index())
        {
            tab.Node.SetActive(index < tabIds.Length);
            if (index >= tabIds.Length)
                continue;
            tab.button.LabelText = Tables.CampaignMissionTab.FirstOrDefaultWithErrorLog(tabIds[index])?.Name ?? "";
            tab.badge.SetActive(Missions.IsReceiveReward(selectedDay, tabIds[index]));
        }
        if (tabIds is [_, ..])
            tabGroup.SelectedIndex(Array.IndexOf(tabIds, selectedTab));
    }

    void OnTips(bool isCommon)
    {
        // Copied because the last page action runs later, when the tips dialog is being read. That
        // action loads the stored list afresh before adding to it.
        var scheduleId = Properties.ScheduleId;
        ViewDirector.Push("TutorialTipsDialog", new TipsPropertiesBase
        {
            Title = Tips!.Title,
            Pages = Tips.Pages,
            IsCommon = isCommon,
            OnLastPageAction = () => SevenDaysTipsManager.Load().AddScheduleId(scheduleId),
        });
    }
}

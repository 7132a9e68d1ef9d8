/*
 * Shows the list of live events with the page of the selected one, and swaps both for a raid boss
 * or ranking panel when one is active. Whatever finds the data stale only sets needsRefresh;
 * OnUpdate turns that into one index request, and OnResponseRaidIndex rebuilds the list, picks the
 * page and reopens the active panel. Select changes the current event and Redraw repaints it.
 * Properties holds the asked event and the two panel flags, which outlast a refresh and are
 * cleared by OnClosedPanel. Results from views above arrive in OnLayerResumeFrom.
 */
using Korvane.Town.Battle;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The events' posters, and the chosen one's page. Two kinds put a panel of their own in place of both.</summary>
public sealed partial class TownGameEventTopLayer : ViewLayer<GameEventTopProperties>
{
    const string ElementalViewName = "TownGameEventElementalEventQuest";

    public UITextureLoader background = null!;

    /// <summary>All that gives way to a panel.</summary>
    public Node topContents = null!;

    /// <summary>All that belongs to the chosen event.</summary>
    public Node eventRoot = null!;

    public Node emptyRoot = null!;
    public CommonPushButton retryButton = null!;
    public CommonPushButton backButton = null!;
    public GameEventTopSideMenu sideMenu = null!;
    public WalletContents purse = null!;
    public GameEventTopPage page = null!;
    public GameEventTopStartButton topStartButton = null!;
    [Below] public List<GameEventTopPanel> panels = [];

    /// <summary>
    /// Null until the first list has arrived, and kept when a later request fails. An empty array
    /// means that the server has no valid events.
    /// </summary>
    GameEventRaidInfo[]? events;
    /// <summary>
    /// The event on the page, or null if there is none. OnClickPoster and OnResponseRaidIndex don't
    /// put an elemental event here, since those open a view of their own.
    /// </summary>
    GameEventRaidInfo? currentModel;
    /// <summary>
    /// A request for the list is due; OnUpdate takes it up and clears it.
    /// </summary>
    bool needsRefresh;
    /// <summary>
    /// Set by CheckCanStart when the list should be renewed on return, and turned into needsRefresh
    /// by OnLayerAppear.
    /// </summary>
    bool needsRefreshOnLayerAppear;
    /// <summary>
    /// False from the sending of a request until its response or its failure. OpenResultWhenReady
    /// waits on it.
    /// </summary>
    bool isIndexRequestFinished;

    static GameEventEntity Entity => EntityRepository.Get<GameEventEntity>();
    /// <summary>
    /// Single throws unless the list holds exactly one panel of this type; the same goes for the
    /// ranking panel.
    /// </summary>
    GameEventTopRaidBossPanel RaidBoss => panels.OfType<GameEventTopRaidBossPanel>().Single();
    GameEventTopRankingPanel RankingEvent => panels.OfType<GameEventTopRankingPanel>().Single();

    /// <summary>The panel that is up, if any.</summary>
    GameEventTopPanel? Panel => panels.Find(panel => panel.Node.ActiveSelf);

    protected override void InitializeOnce()
    {
        backButton.OnClickUp.AddListener(() => CloseView());
        retryButton.OnClickUp.AddListener(Refresh);
        // A link may have opened this screen over itself.
        this.WhileShown<ClickSideMenuMessage>(message => OnClickPoster(message.Model));
        TownBroker.Current.Subscribe<UpdateGameEventEntity>(_ => Redraw()).AddTo(this);
        Broker.Default.Subscribe<UpdateRaidBossEventModelMessage>(_ => Redraw()).AddTo(this);
        // CatchUp lets events open, close or go stale with the clock while the screen stays up.
        this.FollowClock(CatchUp);
        WireLinks();
        WireStarts();
        WireRaidBoss();
        // A panel that closes itself must give the screen back through OnClosedPanel, and can ask
        // for a new list through Refresh.
        panels.ForEach(panel => (panel.OnClose, panel.OnRefreshTop) = (OnClosedPanel, Refresh));
        eventRoot.SetActive(false);
        // With a panel flag set, the posters stay hidden until the list arrives, so they don't
        // show briefly before the panel.
        topContents.SetActive(!Properties.IsActiveRaidBoss && !Properties.IsActiveRankingEvent);
    }

    protected override void OnLayerAppear()
    {
        ComponentLocator.Get<GameEventRankupSuppressor>().SuppressIfNeeds();
        if (Properties.IsActiveRankingEvent)
            Entity.SnapshotRanking();
        // The last term covers the first opening. After a failed first request
        // isIndexRequestFinished is true, so merely coming back doesn't ask again; the retry
        // button does.
        needsRefresh |= needsRefreshOnLayerAppear || (events is null && !isIndexRequestFinished);
        needsRefreshOnLayerAppear = false;
        if (events is null)
            return;
        sideMenu.Refresh();
        // Comparing with false leaves out a missing event: only a known event outside its period
        // is reported to the panel.
        if (Properties.IsActiveRaidBoss && currentModel?.GameEvent?.IsWithinPeriod == false)
            RaidBoss.OnErrorRefreshTop();
    }

    protected override void OnLayerPause()
    {
        if (Panel is GameEventTopRaidBossPanel)
            RaidBoss.Pause();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        Broker.Default.Publish(new GlobalMenuButtonActiveMessage(true));
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        // The ranking is fetched again only if it was marked dirty or the closed view can change
        // it. After a battle this is skipped, and the result is opened further down.
        if (Panel is GameEventTopRankingPanel && properties is not PopRaidBattleProperties
            && (Entity.IsDirtyMyRanking || ChangesRanking(viewName)))
            RankingEvent.Refresh(initialize: false);
        if (Panel is GameEventTopRaidBossPanel)
            RaidBoss.Resume();
        // The elemental view has no page here, so on return the first event that has one is
        // selected; with none, Select(null) shows the empty state.
        if (viewName == ElementalViewName && events is not null)
        {
            Select(events.FirstOrDefault(model => !model.IsElementalEvent));
            sideMenu.ScrollToSelected();
        }

        // The last fight of the day closes the list before it has heard the guild's new total.
        needsRefresh |= viewName == "TownGameEventQuestList" && currentModel is { IsGuildEvent: true, IsDirty: true };

        switch (properties)
        {
            case PopGameEventNotOpenErrorProperties closure:
                OnEventClosed(closure);
                break;
            case PopRaidBattleProperties battle:
                // This must come before the result opens, which happens later in the routine.
                if (Properties.RaidType == RaidType.ranking_event)
                    Entity.RankingHolder.SetOnFromEventTop();
                StartRoutine(OpenResultWhenReady(battle));
                break;
            // The same dialog answer can come back without the raid boss panel, and is then
            // ignored here.
            case PopCommonDialogProperties answer when Panel is GameEventTopRaidBossPanel:
                OnPopCommonDialogPropertiesForRaidBoss(answer);
                break;
            // Matches only if a room was really created; closing the conditions without one does
            // nothing.
            case PopTownRaidCorpsConditionsProperties { RoomCreateResponse: { } room } conditions:
                OnRoomCreate(room, conditions.Password);
                break;
            case GameEventRecommendMemberSelectExitProperties choice:
                UpdateRecommendMember(choice.SelectRecommendCharacterId);
                break;
            case PopGameEventRecommendMemberConfirmProperties confirmation:
                OnPopGameEventRecommendConfirm(confirmation.ClickButtonType);
                break;
        }
        Broker.Default.Publish(new SuppressHotdealMessage(false));
    }

    // However many reasons a frame has found, the list is asked for once.
    protected override void OnUpdate()
    {
        // The flag is cleared before sending, so a reason that turns up while the request is under
        // way leads to another request instead of being lost.
        if (!needsRefresh)
            return;
        (needsRefresh, isIndexRequestFinished) = (false, false);
        this.Send(new GameEventIndexRequest(), OnResponseRaidIndex, onGivenUp: OnIndexGivenUp);
    }

    static bool ChangesRanking(string viewName) =>
        viewName is "TownGameEventQuestList" or GameEventLiveResultProperties.ViewName or "TownGameEventPresentChance";

    void Refresh() => needsRefresh = true;

    void CatchUp()
    {
        // Runs on clock ticks, possibly before the first list, hence the empty fallback. One stale
        // event is enough to renew the whole list.
        foreach (var model in events ?? [])
        {
            model.Refresh();
            needsRefresh |= model.IsNeedsRefresh;
        }
        sideMenu.Refresh();
        Redraw();
    }

    void OnResponseRaidIndex(GameEventIndexResponse response)
    {
        isIndexRequestFinished = true;
        // Invalid entries are dropped before sorting, because the sort reads GameEvent without a
        // null check.
        events = [.. response.raid_info_list.Where(model => model.IsValid).OrderBy(model => model.GameEvent!.DisplayOrder)];
        var pages = Array.FindAll(events, model => !model.IsElementalEvent);
        // An exact match with the mode wins. If raid 7 is asked for in a mode that the list lacks,
        // the second search takes the first page with raid 7 and the same type.
        var asked = pages.FirstOrDefault(model => model.IsMatch(Properties.RaidId, Properties.RaidType, Properties.RaidMode))
            ?? pages.FirstOrDefault(model => model.IsMatch(Properties.RaidId, Properties.RaidType));
        // Without the asked event a panel would have nothing to show. Closing also clears both
        // panel flags, so the checks at the end of this method no longer reopen one.
        if (asked is null || !(Properties.IsActiveRaidBoss || Properties.IsActiveRankingEvent))
            ClosePanels();
        sideMenu.Setup(events);
        // Must be worked out before Select, which sets currentModel.
        var isFirstLook = currentModel is null || asked is null;
        Select(asked ?? pages.FirstOrDefault());
        // The hour brings a new list as well, while the player may be looking through the posters.
        if (isFirstLook)
            sideMenu.ScrollToSelected();

        // Only one of these is followed. An active ranking panel goes before a room invitation,
        // and an invitation before the raid boss panel.
        if (Properties.IsActiveRankingEvent)
            ShowRankingEvent();
        else if (Entity.ShortcutInRoom.RoomId > 0)
            FollowInvitation();
        else if (Properties.IsActiveRaidBoss)
            ShowRaidBoss();
    }

    void OnIndexGivenUp()
    {
        // Counts as finished even though it failed, or OpenResultWhenReady would wait for ever.
        isIndexRequestFinished = true;
        // An older list is still usable, so the empty state appears only if there has never been
        // one.
        if (events is not null)
            return;
        ClosePanels();
        emptyRoot.SetActive(true);
    }

    void OnEventClosed(PopGameEventNotOpenErrorProperties closure)
    {
        if (closure.IsToastRoomDissolutionOnTop)
            this.ShowLocalizedToast("TownGameEventTopLayer-RoomDissolutionMessage");
        // A Guest who has left still has prizes and places to show, and one whose doors are shut comes back in the morning.
        // Its panel may have been unloaded meanwhile, and is then brought back by the list.
        if (!Properties.IsActiveRaidBoss || RaidType.raid_boss.ToGameEvent(Properties.RaidId) is not { IsWithinPeriod: true })
            ClosePanels();
        else if (Panel is not null && closure.ErrorData?.NameType == ErrorNameType.KorvaneGameEventRaidNotActiveError)
            RaidBoss.Show(Properties.RaidId, done: null);
        Refresh();
    }

    void ClosePanels()
    {
        // OnClosedPanel runs even when no panel is up, since a flag may be set and topContents
        // hidden before the panel has been shown.
        Panel?.Close();
        OnClosedPanel();
    }

    /// <summary>
    /// Gives the screen back to the posters. It only sets states and repaints, so running it twice
    /// does no harm.
    /// </summary>
    void OnClosedPanel()
    {
        (Properties.IsActiveRaidBoss, Properties.IsActiveRankingEvent) = (false, false);
        topContents.SetActive(true);
        sideMenu.Refresh();
        Redraw();
    }

    void OnClickPoster(GameEventRaidInfo model)
    {
        model.Refresh();
        needsRefresh |= model.IsNeedsRefresh;
        // An ordinary event just becomes the page. An elemental one must be open, and its details
        // are requested first if the entity says they are still needed.
        if (!model.IsElementalEvent)
            Select(model);
        else if (!model.IsOpenTime)
            ShowOutOfTermToast();
        else if (!Entity.ElementalEvents.Get(model.raid_id).RequiredDetailRequest)
            OpenElementalEvent(model);
        else
            this.Send(
                new GameEventElementalEventDetailRequest { elemental_event_id = model.raid_id },
                _ => OpenElementalEvent(model),
                error =>
                {
                    // Other errors get no message here.
                    if (GameEventErrorHandler.IsClosure(error))
                        ShowOutOfTermToast();
                });
    }

    static void OpenElementalEvent(GameEventRaidInfo model) =>
        ViewDirector.Push(ElementalViewName, new RaidEventQuestListProperties().For(model));

    /// <summary>
    /// Null means there is no page to show: the event's part gives way to emptyRoot.
    /// </summary>
    void Select(GameEventRaidInfo? model)
    {
        currentModel = model;
        sideMenu.Select(model);
        eventRoot.SetActive(model is not null);
        emptyRoot.SetActive(model is null);
        if (model is null)
            return;
        // OnResponseRaidIndex finds the page again by the raid id, type and mode in Properties, so
        // they have to follow the selection.
        Properties.For(model);
        background.ShowFile(model.GetBackgroundImageRawAssetsPath());
        Redraw();
    }

    void Redraw()
    {
        // Entity updates and the clock can call this before any event is selected.
        if (currentModel is null)
            return;
        page.Setup(currentModel);
        topStartButton.Setup(currentModel);
        RefreshLinkButtons(currentModel);
        // The wallet bar always shows hime. If tries can be added with an item, that item comes
        // first.
        purse.UpdateWallets(isActive: true, currentModel.ChallengeCountAddable is { } offer && offer.EnableChallengeCountAddableByItem()
            ? [new(offer.ChallengeCountAdditionalItemType, offer.ChallengeCountAdditionalItemId), new(ItemType.hime)]
            : [new(ItemType.hime)]);
    }

    IEnumerator OpenResultWhenReady(PopRaidBattleProperties battle)
    {
        // needsRefresh is checked too, because isIndexRequestFinished still tells of the previous
        // request until OnUpdate sends the next. With no panel the last term is null, which
        // differs from false, so it doesn't hold up the result.
        yield return Wait.Until(() => isIndexRequestFinished && !needsRefresh && ViewDirector.IsIdle && Panel?.IsRequestFinished != false);
        battle.OpenResult();
    }

    void ShowOutOfTermToast() => this.ShowLocalizedToast("GameEventOutOfChallengeableTimeErrorMessage");
}

/*
 * Joins the map view, the panel of the selected lamp, the list of troupes and the buttons.
 * InitializeOnce wires them, OnLayerAppearOnce builds the map, and OnLayerAppear refreshes it on
 * each return. The selection lives in Properties.SelectSiteId, which the panel and the pushed
 * views read. Refreshes are asked of MultiPvpMapUpdateHandler, and an
 * UpdateMultiPvpMapInformationMessage makes the layer redraw and then play the changes.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>The hub of the Lamp Round.</summary>
public sealed partial class TownMultiPvpMapLayer : ViewLayer<MultiPvpMapProperties>
{
    public MultiPvpMapView mapView = null!;
    public Node sitePanel = null!;
    public MultiPvpSiteInformation siteInformation = null!;
    [Prototype] public MultiPvpMapPlayer battlePlayerTemplate = null!;
    public Text remainingUseableCountText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton refreshButton = null!;
    public CommonPushButton rankingButton = null!;
    public CommonPushButton siteListButton = null!;
    public CommonPushButton siteButton = null!;
    public CommonPushButton attackButton = null!;
    public CommonPushButton defenseButton = null!;
    public float refreshCoolTime = 10;

    readonly List<MultiPvpMapPlayer> players = [];
    readonly SerialDisposable coolTime = new();

    /// <summary>
    /// Looked up at each use instead of being held, as it lives on while this layer is unloaded and
    /// built again.
    /// </summary>
    static MultiPvpMapUpdateHandler Poller => ComponentLocator.Get<MultiPvpMapUpdateHandler>();

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        refreshButton.OnClickUp.AddListener(RefreshMap);
        rankingButton.OnClickUp.AddListener(() => ViewDirector.Push("TownMultiPvpRanking"));
        siteListButton.OnClickUp.AddListener(() => ViewDirector.Push("TownMultiPvpSiteList"));
        siteButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMultiPvpSiteDetail", new TownMultiPvpSiteDetailProperties { SiteId = Properties.SelectSiteId }));
        attackButton.OnClickUp.AddListener(OpenTeamSelect);
        defenseButton.OnClickUp.AddListener(OpenTeamSelect);
        mapView.mapDragDetector.OnBegin.AddListener(_ => HideSiteDetail());
        this.WhileOnTop<ClickMultiPvpNotificationWindowMessage>(TownBroker.Current, message => FocusAndSelectLandmark(message.SiteId));
        this.WhileShown<UpdateMultiPvpMapInformationMessage>(Broker.Default, _ =>
        {
            // Redrawn while the changes are still pending, so the lamps keep their previous
            // owners' look until PlayConqueredEffect plays and removes them.
            UpdateUI();
            PlayConqueredEffect();
        });
    }

    protected override void OnLayerAppearOnce()
    {
        // Without map data or a master row nothing can be built, so the player gets a toast and
        // the view closes.
        if (Round.MapInformation is null || MasterDataManager.Current.MultiPvpMap.FirstOrDefaultWithErrorLog(Round.MapId) is not { } map)
        {
            this.ShowLocalizedToast("round.no_map");
            CloseViewWhenOnTop();
            return;
        }
        mapView.Build(map, OnClickLandmark);
        StartRoutine(CoverUntilPainted());
        // The player's own troupe comes first, as true sorts above false in descending order.
        foreach (var player in Map.BattleGroupPlayers.OrderByDescending(player => player.IsMySelf))
        {
            var entry = battlePlayerTemplate.Copy(battlePlayerTemplate.Node.Parent);
            entry.Setup(player);
            entry.button.OnClickUp.AddListener(() => OnClickPlayer(entry.Player));
            players.Add(entry);
        }
        var house = Sites.FirstOrDefault(site => site.StartPosition && Map.IsOwnerSite(site.Id));
        // Starts at the selected lamp, else at the player's own start position, else with id 0 in
        // the middle of the map.
        mapView.FocusLandmark(Properties.SelectSiteId != 0 ? Properties.SelectSiteId : house?.Id ?? 0, isAnimation: false);
        mapView.Select(Properties.SelectSiteId);
        if (!IsRestoredView)
            return;
        // After an unload the exact scroll position replaces the focus set above, so this has to
        // come later.
        mapView.scrollArea.Position = Properties.WhenCovered.Position;
        sitePanel.SetActive(Properties.WhenCovered.ShowsSite);
    }

    /// <summary>
    /// Saved here because both values live in nodes that go when the layer is unloaded.
    /// </summary>
    protected override void OnLayerPause() => Properties.WhenCovered = (mapView.scrollArea.Position, sitePanel.ActiveSelf);

    protected override void OnLayerAppear()
    {
        // Hands over the view whose end also ends the handler, and lets it choose the music again.
        Poller.Initialize(View);
        UpdateUI();
        SetupPhaseEffect();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Acts on the answer of the view that was closed. Other properties, or none, leave the map
        // as it was.
        switch (properties)
        {
            case PopTownMultiPvpTeamSelectLayerProperties answer:
                if (answer.VoiceSubUnitId > 0)
                    VoicePlayType.MultiPvpSelectedTeam.Play(answer.VoiceSubUnitId);
                if (answer.IsClickedCloseFromMap)
                    HideSiteDetail();
                if (answer.IsAttack)
                    WatchTeamLeave(answer.SiteId);
                break;
            case PopMultiPvpMapFocusSiteProperties { IsShowDetail: true } focus:
                ShowSiteDetail(focus.FocusSiteId);
                break;
            case PopMultiPvpMapFocusSiteProperties focus:
                FocusAndSelectLandmark(focus.FocusSiteId);
                break;
        }
    }

    protected override void OnDestroyed()
    {
        // Stops the timers, whose callbacks would otherwise touch nodes of a destroyed layer.
        coolTime.Dispose();
        phaseTimer.Dispose();
    }

    /// <summary>The lamps must not stand on nothing while the town's picture is on its way.</summary>
    IEnumerator CoverUntilPainted()
    {
        Broker.Default.Publish(new CurtainMessage(IsFadeIn: true, IsAnimation: false));
        try
        {
            yield return Wait.While(() => mapView.mapTexture.HasLoading);
        }
        finally
        {
            Broker.Default.Publish(new CurtainMessage(IsFadeIn: false, IsAnimation: false));
        }
        // What the map has to tell waited for this, or it would open over the curtain.
        if (View is { State: ViewState.Active })
            PlayEffectInOrder();
    }

    void UpdateUI()
    {
        mapView.UpdateUI();
        players.ForEach(entry => entry.Setup(entry.Player));
        remainingUseableCountText.Format(Map.GetUseableUnitCount(), Map.GetMaxUseableUnitCount());
        // A hidden panel is skipped; ShowSiteDetail fills it when it opens.
        if (sitePanel.ActiveSelf)
            SetupSiteDetail();
    }

    void OnClickLandmark(MultiPvpSiteData site)
    {
        // A start position has no panel. It opens the site list, limited to the player's own
        // sites.
        if (site.StartPosition)
        {
            HideSiteDetail();
            ViewDirector.Push("TownMultiPvpSiteList", new MultiPvpSiteListProperties { IsOwnerSiteOnly = true });
            return;
        }
        SeType.MultiPvpMapShowSiteDetail.Play();
        ShowSiteDetail(site.Id);
    }

    /// <summary>Each click goes on to the next of that troupe's lamps.</summary>
    void OnClickPlayer(MultiPvpMultiPvpBattleGroupPlayer player)
    {
        var ids = player.multi_pvp_site_ids.OrderByDescending(LevelOf).ThenBy(id => id).ToList();
        // Without lamps there is nothing to show, and the remainder below would divide by zero.
        if (ids is [])
            return;
        SeType.MultiPvpMapSelectPlayer.Play();
        ids.ForEach(mapView.Flash);
        // With ids 7, 3, 9 and 3 selected, IndexOf gives 1 and the next is 9; after 9 the
        // remainder leads back to 7. If the selected lamp is not among them, IndexOf gives -1 and
        // the first is taken.
        FocusAndSelectLandmark(ids[(ids.IndexOf(Properties.SelectSiteId) + 1) % ids.Count]);
    }

    void FocusAndSelectLandmark(int siteId)
    {
        // Closes the panel of the lamp selected before. ShowSiteDetail therefore opens it only
        // after this call.
        HideSiteDetail();
        mapView.FocusLandmark(siteId);
        mapView.Select(Properties.SelectSiteId = siteId);
    }

    void ShowSiteDetail(int siteId)
    {
        FocusAndSelectLandmark(siteId);
        sitePanel.SetActive(true);
        SetupSiteDetail();
    }

    void SetupSiteDetail()
    {
        // Reads the selection, so SelectSiteId must be set before. The two buttons are decided
        // apart from each other and from the panel's text.
        var siteId = Properties.SelectSiteId;
        if (Site(siteId) is { } site)
            siteInformation.Setup(site);
        attackButton.Node.SetActive(Map.CanAttackSite(siteId));
        defenseButton.Node.SetActive(Map.IsOwnerSite(siteId));
    }

    void HideSiteDetail()
    {
        sitePanel.SetActive(false);
        attackButton.Node.SetActive(false);
        defenseButton.Node.SetActive(false);
    }

    /// <summary>
    /// The call with an argument goes to another method of this name, not back to this one.
    /// </summary>
    void OpenTeamSelect() => this.OpenTeamSelect(new() { SiteId = Properties.SelectSiteId });

    void WatchTeamLeave(int siteId)
    {
        SeType.MultiPvpStartAttack.Play();
        HideSiteDetail();
        // The latest entry towards that lamp is taken as the team just sent, and the map moves to
        // where it set out. If there is none, the map stays.
        if (Map.SiteEntries.Where(entry => entry.IsMySelf && entry.to_master_site_id == siteId).MaxBy(entry => entry.EnteredAt) is { } sent)
            mapView.FocusLandmark(sent.from_master_site_id);
    }

    void RefreshMap() => Poller.RequestMapUpdate(() =>
    {
        // Runs only when a request succeeds; a declined or failed one starts no cool time. The
        // layer may be gone by then, so the time is kept in Properties first, and the button is
        // touched only if the layer still exists.
        Properties.LastRefreshAt = ServerDateTime.Now;
        if (!IsDestroyed)
            StartRefreshCoolTime();
    });

    void StartRefreshCoolTime()
    {
        refreshButton.IsInteractable = false;
        // Counts from the last refresh, not from now, so reopening the map does not lengthen the
        // wait: a refresh at 12:00:00 frees the button at 12:00:10 by default, and only during
        // play. Assigning the timer cancels the one before.
        coolTime.Disposable =
            ServerTimer.At(Properties.LastRefreshAt.AddSeconds(refreshCoolTime), () => refreshButton.IsInteractable = IsPlaying);
    }
}

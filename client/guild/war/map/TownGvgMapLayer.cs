/*
 * Builds a battle group's map from master data and keeps it in step with the war. OnLayerEnter
 * connects the session, the first info message leads to InitializeMap, and later ones only set up
 * the existing markers again. Clicks, dialog results and a remembered selection all go through
 * OpenLandmarkDetail, which moves the map and tells the detail page by message. The landmarks
 * dictionary ties site ids to models and markers, and its being filled is the sign that the map
 * exists.
 */
using static MasterData.GvgServerInternalStatus;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>One battle group's map. The realtime session lives as long as its view.</summary>
public sealed partial class TownGvgMapLayer : ViewLayer<GvgMapProperties>
{
    public Node goRootUI = null!;

    /// <summary>Covers the screen until the first answer and the map's picture have come.</summary>
    public Node curtain = null!;

    public CommonPushButton backButton = null!;
    public CommonPushButton informationButton = null!;
    public CommonPushButton areaButton = null!;
    public CommonPushButton zoomButton = null!;
    public RecommendMemberInformation recommendMemberInformation = null!;
    public OwnTourInformation ownTourInformation = null!;
    public Text otherTourIdText = null!;
    public GvgDirectionTimerUI directionTimerUI = null!;
    public GvgStatusGuideMessage statusGuideMessage = null!;
    public ZoomingMap map = null!;
    public UITextureLoader mapTexture = null!;
    public CommonPushButton mapButton = null!;
    public DragDetector mapDragDetector = null!;
    [Prototype] public MapLandmarkInformation landmarkInformationTemplate = null!;
    [Prototype] public MapLandmarkLine landmarkLineTemplate = null!;
    public float zoomInRate = .7f;
    public float zoomOutRate = .5f;
    public float zoomDuration = .3f;
    public float focusDuration = .1f;

    /// <summary>How far right of a site the window's middle lies, so that the site's page does not cover it.</summary>
    public float focusShift;

    /// <summary>
    /// Filled once, by PlaceLandmarks, and empty until the first info has come.
    /// </summary>
    readonly OrderedDictionary<int, (MapLandmarkInformationModel Model, MapLandmarkInformation Marker)> landmarks = [];

    public bool IsInitializedMap => landmarks.Count > 0;

    static bool IsZoomOut
    {
        get => Settings.GetInt(PlayerPrefsKeys.GvgMapIsLastZoomOut) != 0;
        set => Settings.SetInt(PlayerPrefsKeys.GvgMapIsLastZoomOut, value ? 1 : 0);
    }

    /// <summary>
    /// An unknown id, 0 included, gives null, so callers may pass the id of a result in which no
    /// owner changed.
    /// </summary>
    public MapLandmarkInformation? MarkerOf(int siteId) => landmarks.GetValueOrDefault(siteId).Marker;

    protected override void InitializeOnce()
    {
        // Has to come first, since the map's layout and the announcements depend on War.IsOwnTour.
        War.UpdateIsOwnTour(Properties.BattleGroupId);
        Properties.IsFinishInitializeStep = false;
        backButton.OnClickUp.AddListener(OnClickBack);
        zoomButton.OnClickUp.AddListener(OnClickZoom);
        areaButton.OnClickUp.AddListener(() => ViewDirector.Push("TownGvgLandmarkListDialog"));
        informationButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownGvgInformation", new TownGvgInformationProperties { BattleGroupId = Properties.BattleGroupId }));
        mapButton.OnClickDown.AddListener(() => TownBroker.Current.Publish(new HideLandmarkDetailMessage()));
        mapDragDetector.OnMove.AddListener(pointer => TownBroker.Current.Publish(new MoveMapScrollMessage(pointer.Delta)));
        this.WhileShown<ClickLandmarkMessage>(TownBroker.Current, message => OpenLandmarkDetail(message.Model.Site.Id, isAnimation: true));
        // While members are being selected the markers stay silent. On closing they are enabled
        // first, because a disabled marker would ignore the call to play the effect for the site
        // whose owner changed.
        this.WhileShown<OpenMemberSelectMessage>(TownBroker.Current, _ => EnableGuildEffects(false));
        this.WhileShown<ClosedMemberSelectMessage>(TownBroker.Current, message =>
        {
            EnableGuildEffects(true);
            MarkerOf(message.UpdateOwnerSiteId)?.PlayChangeOwnerEffects();
        });
        this.OnVessa<VessaReceivedGetInfoMessage>(_ => OnReceivedInfo());
        this.OnVessa<VessaReceivedChangeInternalStatusMessage>(_ => OnStatusChanged());
    }

    protected override void OnLayerEnter()
    {
        GvgVessaHandler.Connect(Properties.BattleGroupId, View!);
        ComponentLocator.Get<GvgAnnouncementHandler>().Clear();
    }

    // The layer was unloaded deep in the stack, while the session went on.
    protected override void OnLayerRestore()
    {
        // Without sites there is nothing to draw yet, and the info message will build the map.
        // Otherwise it is rebuilt from the state in War, without going through the announcements
        // again.
        if (War.Sites is null)
            return;
        InitializeMap();
        FinishInitializeStep();
    }

    /// <summary>
    /// Takes the results of closed screens: a site chosen in the list is focused without animation,
    /// and an owner change that closed a screen is played on its marker. Effects that fell due
    /// meanwhile follow.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopLandmarkListDialogProperties { IsFocus: true } choice)
            OpenLandmarkDetail(choice.FocusSiteId, isAnimation: false);
        else if (properties is PopAutoCloseProperties closed)
            MarkerOf(closed.UpdateOwnerSiteId)?.PlayChangeOwnerEffects();
        PlayWhatIsDue();
    }

    void OnReceivedInfo()
    {
        InitializeMap();
        // InitializeMap returns at once when the map exists, so this loop is what brings new data
        // to the markers after a repeated info message.
        foreach (var (model, marker) in landmarks.Values)
            marker.Setup(model);
        BeginInitializeSteps();
    }

    void OnStatusChanged()
    {
        // A status that comes before the map is built needs no handling, as InitializeMap reads
        // the current one.
        if (!IsInitializedMap)
            return;
        UpdateTourStatusUI();
        PlayWhatIsDue();
    }

    /// <summary>
    /// Runs once for each instance with sites. The zoom is set before the landmarks are placed,
    /// because lines and focus use map.Zoom, and the far state after them, because it walks the
    /// markers.
    /// </summary>
    void InitializeMap()
    {
        if (IsInitializedMap)
            return;
        goRootUI.SetActive(true);
        Node.SetState("watching", !War.IsOwnTour);
        otherTourIdText.Set(Properties.BattleGroupId);
        if (War.IsOwnTour)
            ownTourInformation.Setup(Properties.BattleGroupId);
        Node.SetState("results", War.TourStatusType == GvgTourStatusType.keep_result);
        recommendMemberInformation.Setup();
        map.ZoomTo(IsZoomOut ? zoomOutRate : zoomInRate);
        PlaceLandmarks();
        ShowMarkersFromAfar(IsZoomOut);
        UpdateTourStatusUI();
        GvgVessaMessageBroker.Current.Publish(new UpdateChatMessage(IsSkipAnimation: true));
        // A remembered site is opened again; otherwise the map only moves to the most urgent one,
        // with the lower id deciding a tie. Of (0, 12), (0, 5) and (1, 2), site 5 wins.
        if (Properties.SelectedSiteId != 0)
            OpenLandmarkDetail(Properties.SelectedSiteId, isAnimation: false);
        else if (landmarks.Values.Select(landmark => landmark.Model).MinBy(model => (Urgency(model.Site.Id), model.Site.Id)) is { } first)
            map.Focus(first.Location);
        PlayBgm();
        War.UpdateBadge();
    }

    void PlaceLandmarks()
    {
        var tables = MasterDataManager.Current;
        var models = tables.GvgSite.Where(site => site.SiteGroupId == War.SiteGroupId)
            .ToDictionary(site => site.Id, site => new MapLandmarkInformationModel(site, SeasonId));
        // Links with an end outside this group are left out, since both models are looked up by
        // id. Lines are made before the markers, which share their parent.
        foreach (var link in tables.GvgSiteLink.Where(link => models.ContainsKey(link.Site1Id) && models.ContainsKey(link.Site2Id)))
            OnMap(landmarkLineTemplate).Setup(models[link.Site1Id], models[link.Site2Id], map);
        foreach (var (id, model) in models)
        {
            var marker = OnMap(landmarkInformationTemplate);
            marker.Node.Name = $"LandmarkInformation_{id}";
            marker.Setup(model);
            map.Place(marker.Node, model.Location);
            landmarks[id] = (model, marker);
        }

        T OnMap<T>(T template) where T : Component
        {
            var copy = template.Copy(map.scrollArea.Content);
            copy.Node.SetActive(true);
            return copy;
        }
    }

    /// <summary>
    /// Lower is more urgent: 0 for an own site under attack, 1 for an attack by the own guild, 2
    /// for any other own site and 3 for the rest, including a site unknown to War. An own site
    /// whose owner is fixed gets 2 even if it has an attacker.
    /// </summary>
    static int Urgency(int siteId) => War.GetSite(siteId) switch
    {
        { IsOwnerFixed: false, AttackGuildId: not 0 } site when IsOwn(site.DefenseGuildId) => 0,
        { IsOwnerFixed: false } site when IsOwn(site.AttackGuildId) => 1,
        { } site when IsOwn(site.DefenseGuildId) => 2,
        _ => 3,
    };

    void UpdateTourStatusUI()
    {
        var picture = MasterDataManager.Current.GvgSiteGroup.FirstOrDefaultWithErrorLog(War.SiteGroupId)?.ResourceId ?? 0;
        // Statuses before conquer use the day picture, conquer and later ones the night picture.
        var path = ResourcePaths.Format(War.InternalStatus < conquer ? PathType.GvgMapImage : PathType.GvgMapNightImage, picture);
        // The picture is loaded only when the path changes. Behind the curtain it needs no fade,
        // and its arrival lifts the curtain.
        if (path != mapTexture.CurrentCallPath)
            mapTexture.LoadAssetBundle(path, isResumeReload: false, isFadeAnimation: !curtain.ActiveSelf, _ => curtain.SetActive(false));
        Node.SetState("midnight", War.InternalStatus == post_conquer);
        directionTimerUI.UpdateUI();
        statusGuideMessage.SetupGuideText();
    }

    void EnableGuildEffects(bool isEnable)
    {
        foreach (var (_, marker) in landmarks.Values)
            marker.IsEnableGuildEffect = isEnable;
    }

    /// <summary>
    /// Ignores ids that are not on this map. The selection is remembered in Properties, so that a
    /// rebuilt map can open it again.
    /// </summary>
    void OpenLandmarkDetail(int siteId, bool isAnimation)
    {
        if (landmarks.GetValueOrDefault(siteId).Model is not { } model)
            return;
        Properties.SelectedSiteId = siteId;
        // The shift is divided by the zoom to stay the same on the screen: 140 at a zoom of 0.7 is
        // 200 on the map. A duration of 0 is used where no animation is wanted.
        map.Focus(model.Location + new Vector2(focusShift / map.Zoom, 0), isAnimation ? focusDuration : 0);
        TownBroker.Current.Publish(new OpenLandmarkDetailMessage(model));
    }

    /// <summary>
    /// The new choice is saved first, and both the zoom and the markers' state are then taken from
    /// it.
    /// </summary>
    void OnClickZoom()
    {
        IsZoomOut = !IsZoomOut;
        map.ZoomTo(IsZoomOut ? zoomOutRate : zoomInRate, zoomDuration);
        ShowMarkersFromAfar(IsZoomOut);
    }

    // Markers keep their size, so where they stand closer they must say less.
    void ShowMarkersFromAfar(bool isFar)
    {
        foreach (var (_, marker) in landmarks.Values)
            marker.Node.SetState("far", isFar);
    }

    /// <summary>
    /// From another group's map the way back leads to the own group's map if there is one, and
    /// otherwise out of the view.
    /// </summary>
    void OnClickBack()
    {
        if (!War.IsOwnTour && War.BattleGroupId != 0)
            GoToMap(this, War.BattleGroupId, GvgDisconnectedType.BackToOwnTour);
        else
            CloseView();
    }
}

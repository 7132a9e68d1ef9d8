/*
 * Shows the selected site's teams, conditions and rewards, with buttons to look at it, declare war
 * or choose members. The map layer publishes OpenLandmarkDetailMessage, Open stores the model in
 * selected, and Refresh then keeps buttons and counts up to date as war messages arrive. A null
 * selected means that the page is closed. Hide is the common way out for the back key, a drag on
 * the map, a hide message and a change of the site's owner.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The page of the site that is selected on the map.</summary>
public sealed class TownGvgLandmarkDetailLayer : ViewLayer<GvgMapProperties>
{
    public Node goDetailContent = null!;
    public LandmarkSign sign = null!;
    public Text siteConditionText = null!;
    public LandmarkTeamParts teamParts = null!;
    public List<CommonItemTypeThumbnail> rewards = [];
    public List<CommonItemTypeThumbnail> randomRewards = [];
    public Node goRandomRewards = null!;
    public Node goButtons = null!;
    public CommonPushButton siteButton = null!;
    public CommonPushButton entryButton = null!;
    public CommonPushButton memberSelectButton = null!;
    public GvgCountdown entryCoolTime = null!;
    public float mapScrollThreshold = 4;

    MapLandmarkInformationModel? selected;

    /// <summary>
    /// It is 0 while the page is closed.
    /// </summary>
    int SiteId => selected?.Site.Id ?? 0;

    protected override void InitializeOnce()
    {
        siteButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownGvgBattleStatus", new TownGvgBattleStatusProperties { SiteId = SiteId }));
        entryButton.OnClickUp.AddListener(OnClickEntry);
        memberSelectButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new OpenMemberSelectMessage(selected!, false)));
        this.OnTown<OpenLandmarkDetailMessage>(message => Open(message.Model));
        this.OnTown<HideLandmarkDetailMessage>(_ => Hide());
        this.OnTown<CounterAttackStartMessage>(_ => Refresh());
        // The length is that of a single move, not of the whole drag: with a threshold of 4, (3,
        // 2) is about 3.6 and ignored, while (3, 3) is about 4.2 and closes the page.
        TownBroker.Current.Receive<MoveMapScrollMessage>().Where(drag => drag.MoveVector.Length() >= mapScrollThreshold)
            .Subscribe(_ => Hide()).AddTo(this);
        this.OnVessa<VessaReceivedSuccessDeclareWarMessage>(_ => Refresh());
        this.OnVessa<VessaReceivedChangeInternalStatusMessage>(_ => Refresh());
        this.OnVessa<VessaReceivedNoticeDeclarableWarTimeMessage>(_ => Refresh());
        this.OnVessa<VessaReceivedChangeOwnerMessage>(message => OnOwner(message.SiteId, isShowToast: true));
        this.OnVessa<VessaReceivedFixedOwnerMessage>(message => OnOwner(message.SiteId, isShowToast: true));
        this.OnVessa<VessaReceivedResponseGetSiteOverviewMessage>(message => OnOwner(message.SiteId, isShowToast: false));
        // Only the counts can have changed here, so the buttons and the cool time are left alone.
        this.OnVessa<VessaReceivedUpdateSiteUnitsMessage>(message =>
        {
            if (message.SiteId == SiteId)
                teamParts.Setup(SiteId);
        });
    }

    void Open(MapLandmarkInformationModel model)
    {
        // A second click on the same site changes nothing. For another site the old model is
        // deselected first, so that only one marker is on.
        if (model == selected)
            return;
        selected?.SetSelect(false);
        (selected = model).SetSelect(true);
        goDetailContent.SetActive(true);
        sign.Setup(model.Site);
        if (War.GetSiteTypeRequiredUnitSetting(model.Site.SiteType) is { } size)
            siteConditionText.Format(size.MinimumUnitsRequiredForAction, size.MaximumUnitsRequiredForAction);
        rewards.Deal(model.SiteReward?.FixedRewards ?? [], (slot, row) => slot.Setup(row.ItemType, row.ItemId, row.Quantity));
        randomRewards.Deal(model.SiteReward?.LotRewards ?? [], (slot, row) => slot.Setup(row.ItemType, row.ItemId, row.Quantity));
        // True only for a list with at least one entry; a missing reward or list hides the area.
        goRandomRewards.SetActive(model.SiteReward?.LotRewards is [_, ..]);
        Refresh();
        TakeBackKey(true);
    }

    /// <summary>
    /// The back key is held only while the layer is in view and a site is selected. Otherwise a
    /// press would go to Hide instead of to the screen in front.
    /// </summary>
    protected override void OnLayerAppear() => TakeBackKey(selected is not null);

    protected override void OnLayerDisappear() => TakeBackKey(false);

    void TakeBackKey(bool takes) => this.TakeBackKey(takes, Hide);

    /// <summary>
    /// Runs after any war message that may change what the guild can do, whichever site it
    /// concerns, and does nothing while the page is closed.
    /// </summary>
    void Refresh()
    {
        if (selected is null)
            return;
        teamParts.Setup(SiteId);
        goButtons.SetActive(War.TourStatusType != GvgTourStatusType.keep_result);
        memberSelectButton.Node.SetActive(War.CanMemberStack(SiteId));
        entryButton.Node.SetActive(War.CanDeclareWar(SiteId));
        // The button loses its colour first and regains it when the countdown calls back. It can
        // still be clicked meanwhile, which is why OnClickEntry compares the time itself and
        // answers with a toast.
        entryButton.SetColor(false);
        entryCoolTime.Setup(War.EntryCoolTimeEndAt, () => entryButton.SetColor(true));
    }

    void OnClickEntry()
    {
        if (ServerDateTime.Now < War.EntryCoolTimeEndAt)
            this.ShowLocalizedToast("TownGvgLandmarkDetailLayer-11");
        else
            GvgVessaHandler.Current?.RequestDeclareWar(SiteId);
    }

    /// <summary>
    /// The page closes when its own site changes hands, is fixed or gets a new overview; other
    /// sites are ignored. The overview answer closes it without a toast.
    /// </summary>
    void OnOwner(int siteId, bool isShowToast)
    {
        if (siteId != SiteId)
            return;
        if (isShowToast)
            this.ShowLocalizedToast("TownGvgLandmarkDetailLayer-06");
        Hide();
    }

    void Hide()
    {
        // The model must be deselected before selected is cleared, or its marker would stay on.
        // SelectedSiteId is reset too, since the map layer opens that site again when it builds
        // the map.
        selected?.SetSelect(false);
        (selected, Properties.SelectedSiteId) = (null, 0);
        entryCoolTime.Stop();
        goDetailContent.SetActive(false);
        TakeBackKey(false);
    }
}

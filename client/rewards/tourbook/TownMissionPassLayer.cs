/*
 * Runs the mission pass screen: points, prize track, receiving and buying. The first answer to
 * TopRequest goes to OnFirstTop, which sets up what stays fixed and then joins OnTop, the path of
 * the later ones. Campaign is read from the entity on each use, while stepModels is the snapshot
 * on display, rebuilt by RefreshTrack. Buying runs from OpenConfirmation to the confirm dialog,
 * and its answer reaches Checkout through OnLayerResumeFrom.
 */
using Korvane.Common;
using Korvane.Common.Shop;
using Korvane.Purchase;
using Korvane.Town;
using Korvane.Town.Mission;

namespace Pellox.Town.MissionPass;

/// <summary>The Tour Book: a track of prizes for points, with a second row for those who have bought it.</summary>
public sealed class TownMissionPassLayer : ViewLayer<TownMissionPassProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text presentPointValueText = null!;
    public Text nextRewardPointValueText = null!;
    public Text termText = null!;
    public Text ptTitleText = null!;
    public Text pointTitleText = null!;
    public CommonPushButton eventButton = null!;
    public InfiniteGridScroll scroll = null!;
    public CommonPushButton purchasePassButton = null!;
    public CommonPushButton passConfirmButton = null!;
    public CommonPushButton chargeRewardButton = null!;
    public CommonBadge chargeRewardBadge = null!;
    public CommonPushButton allReceiveButton = null!;
    public CommonPushButton paymentServicesActButton = null!;
    public CommonPushButton specifiedCommercialTransactionsActButton = null!;

    /// <summary>
    /// Matches the grid's cells by index. The cell sizes are set once, in OnFirstTop, so a rebuild
    /// has to keep the number and order of the steps.
    /// </summary>
    MissionPassStepModel[] stepModels = [];

    static MissionPassCampaign Campaign => EntityRepository.Get<MissionPassEntity>().Campaign;
    static TownDirector Town => ComponentLocator.Get<TownDirector>();

    MissionPassTopRequest TopRequest => new() { campaign_id = Properties.CampaignId };

    /// <summary>
    /// Made at first use and kept, because it holds the checked product and limit between dialogs.
    /// The request is built inside the lambda, so each check sends the store price and currency of
    /// that moment.
    /// </summary>
    Checkout Checkout => field ??= new(this, () => Checkout.Check(
        new MissionPassCheckRequest { pass_id = Campaign.pass_id, currency = Campaign.StoreCurrency, price = Campaign.StorePrice },
            OnError));

    protected override void InitializeOnce()
    {
        scroll.Fill<MissionPassStepCell>(cell => cell.Setup(stepModels[cell.Index]));
        purchasePassButton.OnClickUp.AddListener(OpenConfirmation);
        passConfirmButton.OnClickUp.AddListener(OpenConfirmation);
        chargeRewardButton.OnClickUp.AddListener(() => ViewDirector.Push("CommonChargeReward"));
        paymentServicesActButton.OnClickUp.AddListener(() => Town.OpenActOnSettlement(isFrontTopCanvas: false));
        specifiedCommercialTransactionsActButton.OnClickUp.AddListener(() =>
            Town.OpenSpecialCommercialTransaction(isFrontTopCanvas: false, isHideWalletBar: false));
        eventButton.OnClickUp.AddListener(GoToPoints);
        allReceiveButton.OnClickUp.AddListener(() => Receive([.. stepModels.SelectMany(step => step.ReceivableIds)]));
        this.WhileShown<ClickReceiveMessage>(message => Receive(message.RewardIds));
        this.WhileShown<MissionPassClickThumbnailMessage>(ShowRewards);
        // Bound to the layer's lifetime and not to its being shown. The new request brings in the
        // bought state once the purchase dialog has closed.
        Broker.Default.Subscribe<ClosedPurchaseFinishDialogMessage>(_ => this.Send(TopRequest, OnTop, OnError)).AddTo(this);
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(TopRequest, OnFirstTop, OnError);

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Coming back from these two views needs no reload, no wallet change and no checkout step,
        // so all of that is skipped.
        if (viewName is TownMissionTotalBonusDialogLayer.ViewName or "CommonItemConvertDialog")
            return;
        // Points may have been earned in the mission dialog, and received charge rewards change
        // the badge, so both cases ask for the top again.
        if (viewName == "TownMissionDialog" || properties is PopCommonChargeRewardDialogProperties { IsReceived: true })
            this.Send(TopRequest, OnTop, OnError);
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        // Gets the other answers unfiltered, since Hear picks out the dialogs it knows and ignores
        // the rest.
        Checkout.Hear(properties);
    }

    void OnFirstTop(MissionPassTopResponse answer)
    {
        this.OpenUntilClosed(dialog);
        termText.Format(Campaign.StartAt, Campaign.EndAt);
        if (Campaign.PointType == MissionPassPointType.ranking_event)
        {
            eventButton.Text!.SetLocalizationKey("TownMissionPassLayer-01");
            pointTitleText.SetLocalizationKey("TownMissionPassLayer-02");
            ptTitleText.SetLocalizationKey("TownMissionPassLayer-07-EventPt");
        }
        // Models and sizes must be in place before the scroll and before OnTop, which refreshes
        // the cells.
        stepModels = MissionPassStepModel.Of(Campaign);
        scroll.Settings.AsVariableScrollSize()!.Setup(stepModels.Select(((MissionPassStepCell)scroll.Settings.CellPrototype).GetCellSize));
        // FindIndex gives -1 when no step has anything to receive, and Max turns that into the
        // first step.
        scroll.ScrollToViewIndex(Math.Max(0, Array.FindIndex(stepModels, step => step.CanReceive)), isFitToTop: true);
        OnTop(answer);
        // Comes after OnTop, because OnTop resets PurchaseManager through LookUpPrice, and the
        // reset must not follow the resume.
        PurchaseManager.Resume();
    }

    void OnTop(MissionPassTopResponse answer)
    {
        chargeRewardBadge.SetActive(answer.has_unreceived_charge_rewards);
        presentPointValueText.Set(Campaign.total_point);
        nextRewardPointValueText.Format(Campaign.NextPoint);
        Node.SetState("bought", Campaign.is_purchased);
        LookUpPrice();
        RefreshTrack();
    }

    void LookUpPrice()
    {
        // The button stays off until the product lookup has answered and the campaign has store
        // info. If the product list is null or lacks the product, UpdateStoreInfo gets null.
        purchasePassButton.IsInteractable = false;
        PurchaseManager.Reset();
        PurchaseManager.UpdateProducts(this, [Campaign.ProductId], products =>
        {
            Campaign.UpdateStoreInfo(products?.FirstWith(product => product.Id, Campaign.ProductId));
            purchasePassButton.IsInteractable = Campaign.HasStoreInfo;
        });
    }

    void RefreshTrack()
    {
        // Rebuilt before the refresh, because the cells read stepModels during it. Whether
        // anything can be received then sets both the receive-all button and the badge kept by the
        // home entity.
        stepModels = MissionPassStepModel.Of(Campaign);
        scroll.Refresh(isAllCell: true);
        var canReceive = allReceiveButton.IsInteractable = stepModels.Any(step => step.CanReceive);
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForMissionPass(Campaign.campaign_id, canReceive);
    }

    /// <summary>
    /// Serves a single step's button and the receive-all button alike. RefreshTrack rebuilds from
    /// Campaign without another top request, so the campaign must already count the prizes as
    /// received when the answer's callback runs.
    /// </summary>
    void Receive(int[] rewardIds) => this.Send(
        new MissionPassReceiveRewardRequest { campaign_id = Campaign.campaign_id, reward_ids = rewardIds },
        answer =>
        {
            ItemDialogUtility.StartGetFlow(
                answer.updated_items, "CommonGetRewardDialogLayer-Content-Title", "CommonGetRewardDialogLayer-Content-Header");
            RefreshTrack();
        },
        OnError);

    /// <summary>
    /// Lists the prizes of the clicked step, but only those of the clicked kind: a free prize does
    /// not bring up the paid ones.
    /// </summary>
    static void ShowRewards(MissionPassClickThumbnailMessage message) => TownMissionTotalBonusDialogLayer.Open(new()
    {
        IsMissionPass = true,
        IsMissionPassPremium = message.IsPremiumReward,
        MissionPassRewards = EntityRepository.Get<MissionPassEntity>().GetRewards(message.StepId)
            .AllWith(reward => reward.IsPremiumReward, message.IsPremiumReward),
    });

    /// <summary>
    /// Both the purchase and the confirm button lead here; IsPurchased tells the dialog which case
    /// it has.
    /// </summary>
    void OpenConfirmation()
    {
        var question = new ConfirmProperties { IsMissionPass = true, IsPurchased = Campaign.is_purchased, ViewName = View!.Name };
        question.SetItemPackInfo(new MissionPassPackInfo(Campaign));
        ViewDirector.Push("CommonShopConfirmPackDialog", question);
    }

    /// <summary>
    /// The mission dialog is pushed on top, so closing it comes back through OnLayerResumeFrom and
    /// reloads the points. The event screen replaces this one instead. Any other point type is only
    /// logged.
    /// </summary>
    static void GoToPoints()
    {
        if (Campaign.PointType == MissionPassPointType.daily_mission)
            ViewDirector.Push("TownMissionDialog", new TownMissionDialogProperties { IsFromMissionPassTop = true });
        else if (Campaign.PointType == MissionPassPointType.ranking_event)
            ViewDirector.Replace("TownGameEventTop", new GameEventTopProperties
            {
                RaidId = Campaign.ranking_event_id, RaidType = RaidType.ranking_event, RaidMode = RaidMode.multi,
            });
        else
            Log.Error($"{Campaign.PointType} は定義されていないポイント種別です");
    }

    void OnError(ErrorData error)
    {
        // Acts only when the campaign is out of its period or not found, as the screen then has
        // nothing left to show. OrNull covers a layer that is gone by the time the notice is
        // answered.
        if (error.NameType is ErrorNameType.KorvaneMissionPassOutOfPeriodError or ErrorNameType.KorvaneMissionPassNotFoundCampaignError)
            Questions.Notice(error, "passport", () => this.OrNull()?.CloseViewWhenOnTop()).Push();
    }
}

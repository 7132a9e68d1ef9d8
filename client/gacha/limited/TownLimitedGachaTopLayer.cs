/*
 * Lists the open tombolas, shows the chosen tub and gives way to the result screen after a draw.
 * RequestGachaList fetches the models, UpdateSelectDetailModel picks one and UpdateUI draws it; a
 * click in the side menu enters at the second step. OnGachaExecuted hides the content and
 * publishes ShowGachaResultMessage, and ShowGachaTopMessage brings it back, with a fresh list if
 * asked. The result layer shares the Properties, so the selection survives the change.
 */
using Korvane.Common;
using Pellox.Town.LimitedGacha.Messages;

namespace Pellox.Town.LimitedGacha;

/// <summary>The tombolas that are open, and the tub of the chosen one.</summary>
public sealed class TownLimitedGachaTopLayer : LimitedGachaLayerBase
{
    public Node detailRoot = null!;
    public Node emptyRoot = null!;
    public LimitedGachaTopSideMenu sideMenu = null!;
    public UITextureLoader background = null!;
    public Text titleText = null!;
    public Text endAtText = null!;

    /// <summary>Stands where the top prizes would.</summary>
    public Node aside = null!;

    public CommonPushButton backButton = null!;
    public CommonPushButton historyButton = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton exchangeButton = null!;

    /// <summary>
    /// Held from a draw until the top is shown again; null means that nothing is held.
    /// </summary>
    Hold? sameDay;

    protected override GachaSceneType GachaSceneType => GachaSceneType.Top;

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        backButton.OnClickUp.AddListener(() => CloseView());
        detailButton.OnClickUp.AddListener(() => RequestGachaDetailIfNeeded(Properties.SelectDetailModel!));
        exchangeButton.OnClickUp.AddListener(() => OpenShop(ShopMenuType.exchange, Properties.SelectDetailModel!.ExchangeMenuId));
        historyButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownLimitedGachaHistoryDialog", new TownLimitedGachaHistoryProperties { Histories = Properties.Histories }));
        On<ShowGachaTopMessage>(OnShowGachaTop);
        On<UpdateSelectSideMenuMessage>(message => UpdateSelectDetailModel(message.Id));
        contentRoot.SetActive(IsActiveScene);
        detailRoot.SetActive(false);
    }

    protected override void OnLayerAppearOnce()
    {
        // With the result in front, the list is not fetched here; closing the result can ask for
        // it.
        if (IsActiveScene)
            RequestGachaList();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is TownLimitedGachaHistoryProperties history)
            Properties.Histories = history.Histories;
    }

    protected override void OnGachaExecuted()
    {
        // Taken once only: a second hold would overwrite the first, which could then no longer be
        // disposed.
        sameDay ??= this.SuppressNextDay();
        contentRoot.SetActive(false);
        TownBroker.Current.Publish(new ShowGachaResultMessage());
    }

    protected override void OnOutOfTermError() => CloseViewWhenOnTop();

    protected override void UpdateUI()
    {
        var tub = Properties.SelectDetailModel;
        detailRoot.SetActive(tub is not null);
        emptyRoot.SetActive(tub is null);
        sideMenu.Setup(Properties.DetailModels, tub);
        if (tub is null)
            return;
        ShowTub(tub, isReset: false);
        titleText.Value = tub.Name;
        aside.SetActive(!tub.HasPickup);
        endAtText.Value = tub.HasEndAt ? LocalizationText.Format("period.until", tub.EndAt) : LocalizationText.Get("gacha.always");
        background.ShowFile(tub.ImagePath);
        exchangeButton.Node.SetActive(tub.ExchangeMenuId != 0);
    }

    void RequestGachaList() => this.SendFirst(new LimitedGachaListRequest(), response =>
    {
        // The models are built anew, so a DetailHtml fetched earlier is gone with the old ones.
        Properties.DetailModels = [.. response.gacha_list.Select(detail => new LimitedGachaDetailModel(detail))];
        // The player's choice goes before the id that the screen was opened with.
        UpdateSelectDetailModel(Properties.SelectDetailModel?.GachaId ?? Properties.LimitedGachaId);
    }, error => LimitedGachaErrors.Show(this, error));

    void UpdateSelectDetailModel(int gachaId)
    {
        var found = Properties.DetailModels.FirstWith(tub => tub.GachaId, gachaId);
        // Zero asks for no tombola in particular and gives no notice. With tombolas 3 and 5, id 7
        // gives the notice and falls back to 3; with an empty list the selection becomes null and
        // UpdateUI shows emptyRoot.
        if (found is null && gachaId != 0)
            this.ShowLocalizedToast(OutOfTermKey);
        Properties.SelectDetailModel = found ?? Properties.DetailModels.FirstOrDefault();
        // Each selection sets this anew, so stopping at the last top prize starts switched on
        // wherever there are top prizes.
        Properties.IsStopEmptyPickup = Properties.SelectDetailModel is { HasPickup: true };
        UpdateUI();
    }

    void OnShowGachaTop(ShowGachaTopMessage message)
    {
        sameDay?.Dispose();
        sameDay = null;
        Properties.GachaSceneType = GachaSceneType.Top;
        contentRoot.SetActive(true);
        UpdateUI();
        if (message.IsRefresh)
            RequestGachaList();
    }

    void RequestGachaDetailIfNeeded(LimitedGachaDetailModel tub)
    {
        // Kept in the model after the first fetch, so reopening needs no request.
        if (tub.DetailHtml != "")
            PushDetail(tub.DetailHtml);
        else
            this.Send(
                new AnnouncementGetTextRequest { body_text_id = tub.BodyTextId },
                response => PushDetail(tub.DetailHtml = response.body_text));
    }

    static void PushDetail(string html) => ViewDirector.Push("CommonInformationComponent", new CommonInformationProperties
    {
        DialogTitle = LocalizationText.Get(InformationDialogTitleKey), DirectBodyText = html,
    });
}

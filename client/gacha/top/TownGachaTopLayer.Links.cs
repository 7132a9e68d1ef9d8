/*
 * Wires the buttons and messages that lead from the chosen gacha to its odds, shop, catalogue,
 * units and events. SetupLinks hides the shop, exchange, catalogue and charge reward buttons where
 * the gacha has no use for them. The odds take up to two requests in a row: OnClickDetail gets the
 * notes and RequestRateIfNeeded the rates. Both put their answers in GachaCache, from which
 * OpenGachaDetailDialog builds its tabs, and what is already cached is not asked for again.
 */
using Korvane.Common;
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

// The ways to the odds, and to other screens.
public sealed partial class TownGachaTopLayer
{
    public CommonPushButton detailButton = null!;
    public CommonPushButton historyButton = null!;
    public CommonPushButton catalogButton = null!;
    public CommonPushButton shopButton = null!;
    public CommonPushButton exchangeButton = null!;
    public CommonPushButton chargeRewardButton = null!;

    void InitializeLinks()
    {
        detailButton.OnClickUp.AddListener(OnClickDetail);
        historyButton.OnClickUp.AddListener(() => ViewDirector.Push("TownGachaHistoryDialog"));
        chargeRewardButton.OnClickUp.AddListener(() => ViewDirector.Push("CommonChargeReward"));
        // The detail is read at the time of the press, since this runs once, before any gacha is
        // chosen.
        shopButton.OnClickUp.AddListener(() => Follow(selectDetailModel!.ShopLinkInfo));
        exchangeButton.OnClickUp.AddListener(() => Follow(selectDetailModel!.ExchangeLinkInfo));
        catalogButton.OnClickUp.AddListener(() => ViewDirector.Push("TownMemberCatalogDialog", new TownMemberCatalogDialogProperties
        {
            EquipmentSetId = selectMenuGroup!.catalog_equipment_set_id, ShopCatalogType = ShopCatalogType.equipment_set,
        }));
        On<ClickPickUpDetailMessage>(_ => OpenUnit(selectDetailModel?.PickUpListModel.SelectPickUpModel?.AvatarModel?.SubUnitAvatar));
        On<ClickGachaGenesisUnitMessage>(message => OpenUnit(message.Model.SubUnitAvatar));
        On<ClickGachaLimitedUnitMessage>(message => OpenUnit(message.Model.SubUnitAvatar));
        On<ClickGachaGameEventBannerMessage>(message => ViewDirector.Replace(0, "TownGameEventTop", new GameEventTopProperties
        {
            RaidId = message.LinkInfo.RaidId, RaidType = message.LinkInfo.RaidType, RaidMode = RaidMode.multi,
        }));
    }

    void SetupLinks(GachaMenuMenuGroup group, DetailModelBase detail)
    {
        // For a menu that hides its probabilities no rates are requested, so the label doesn't
        // promise odds.
        detailButton.LabelText = LocalizationText.Get(group.is_probability_hide ? "gacha.details" : "gacha.odds");
        catalogButton.Node.SetActive(group.IsEquipmentCatalogId);
        shopButton.Node.SetActive(detail.ShopLinkInfo.IsEnabled);
        exchangeButton.Node.SetActive(detail.ExchangeLinkInfo.IsEnabled);
        // One payment of such an item type is enough to show the button.
        chargeRewardButton.Node.SetActive(detail.PaymentModels.Any(payment => payment.ItemType.IsOshiOrHime()));
    }

    void Follow(LinkInfo link) => OpenShop(link.ShopMenuType, link.MenuId);

    void OpenUnit(SubUnitAvatarData? avatar)
    {
        // The avatar is null when the lineup has no performer, and an inactive layer must not push
        // a dialog over another screen.
        if (avatar is not null && Node.ActiveInHierarchy)
            ViewDirector.Push("TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties { SubUnitAvatarId = avatar.Id });
    }

    void OnClickDetail()
    {
        if (selectDetailModel is not { } detail)
            return;
        if (GachaCache.AnnouncementOf(detail) != "")
        {
            RequestRateIfNeeded(detail);
            return;
        }
        // The odds can be read even if the notes can't.
        this.Send(new AnnouncementGetTextRequest { body_text_id = detail.BodyTextId }, response =>
        {
            // The notes are cached before going on, because the dialog reads them from there and
            // not from the response.
            GachaCache.CacheAnnouncement(detail, response.body_text);
            RequestRateIfNeeded(detail);
        }, onGivenUp: () => RoutineRunner.Run(GoOnWithoutNotes(), this));

        IEnumerator GoOnWithoutNotes()
        {
            yield return UntilOnTop();
            // By the time the wait ends the player may have chosen another gacha, and then nothing
            // opens.
            if (detail == selectDetailModel)
                RequestRateIfNeeded(detail);
        }
    }

    void RequestRateIfNeeded(DetailModelBase detail)
    {
        // The same key is sent as lineup_id or as step_id, depending on the type; the shared box
        // request needs only the item.
        var (itemId, keyId) = (detail.MenuItemId, detail.RateKeyId);
        var isNeeded = selectMenuGroup is { is_probability_hide: false } && GachaCache.RateOf(Properties.MenuId, detail) is "";
        // The default value stands for "no request" and relies on the zero value of GachaType not
        // being one of the types listed below. A type without a case also goes straight to the
        // dialog.
        switch (isNeeded ? detail.GachaType : default)
        {
            case GachaType.switching_gacha:
                Ask(new GachaSwitchingGachaRateRequest { menu_item_id = itemId, lineup_id = keyId }, response => response.html);
                break;
            case GachaType.stepup_gacha:
                Ask(new GachaStepupGachaRateRequest { menu_item_id = itemId, lineup_id = keyId }, response => response.html);
                break;
            case GachaType.rankup_gacha:
                Ask(new GachaRankupGachaRateRequest { menu_item_id = itemId, lineup_id = keyId }, response => response.html);
                break;
            case GachaType.duplication_gacha:
                Ask(new GachaDuplicationGachaRateRequest { menu_item_id = itemId, step_id = keyId }, response => response.html);
                break;
            case GachaType.shared_box_gacha:
                Ask(new GachaSharedBoxGachaRateRequest { menu_item_id = itemId }, response => response.html);
                break;
            default:
                OpenGachaDetailDialog(detail);
                break;
        }

        // A failed request goes to OnErrorResponse and opens no dialog, unlike missing notes,
        // which the dialog does without.
        void Ask<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Func<TResponse, string> htmlOf)
            where TRequest : IRequest<TRequest, TResponse>
            where TResponse : class, IResponse<TRequest, TResponse>, new() => this.Send(request, response =>
            {
                // The dialog takes the rates from the cache, so they must be stored before it
                // opens.
                GachaCache.CacheRate(Properties.MenuId, detail, htmlOf(response));
                OpenGachaDetailDialog(detail);
            }, OnErrorResponse);
    }

    void OpenGachaDetailDialog(DetailModelBase detail)
    {
        var notes = GachaCache.AnnouncementOf(detail) is { Length: > 0 } text ? text : LocalizationText.Get("gacha.notes.missing");
        // With rates there are two tabs, whose title keys end in 01 and 02, and the dialog starts
        // at index 1, the rates; without them only the notes at index 0 remain.
        string[] pages = GachaCache.RateOf(Properties.MenuId, detail) is { Length: > 0 } rates ? [notes, rates] : [notes];
        ViewDirector.Push("CommonInformationComponent", new CommonInformationUseTabProperties
        {
            DialogTitle = LocalizationText.Get(InformationDialogTitleKey),
            TabTitles = [.. pages.Select((_, index) => LocalizationText.Get($"TownGachaTopLayer-Information-Tab-Title{index + 1:00}"))],
            Types = [.. pages.Select(_ => InformationType.DirectBodyText)],
            ContentValues = pages,
            StartTabIndex = pages.Length - 1,
        });
    }
}

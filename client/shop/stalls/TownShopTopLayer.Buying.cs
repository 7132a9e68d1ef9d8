/*
 * Carries a tap on an article or on the refresh button through to the request. OnClickArticle
 * picks the route: a video reward goes to BuyForVideo, equipment parts to the exchange dialog, and
 * the rest to one of two confirm dialogs. Their answers come back through OnLayerResumeFrom, which
 * calls Buy or UpdateLineup. Both ways of buying, with and without a video, end in ShowBought.
 */
using Korvane.Common.Equipment;
using Korvane.Common.Shop;

namespace Korvane.Town.Shop;

public sealed partial class TownShopTopLayer
{
    /// <summary>
    /// Set when the request of RefreshList is given up; cleared when a list arrives or when an
    /// expiry is announced. While it is set, a stale list alone does not cause another request.
    /// </summary>
    bool hasListFailed;

    /// <summary>The prop whose parts the article sells: one that the player has, if any.</summary>
    static int? PropOfParts(ShopArticle article)
    {
        // Rows of the exchange table whose rate id equals the article's id name the equipment that
        // its parts belong to. Other kinds of reward give no ids.
        int[] ids = article.RewardItemType != ItemType.equipment_fragment ? []
            : [.. MasterDataManager.Current.EquipmentIdToExchangeRateId.Where(row => row.ExchangeRateId == article.article_id)
                .Select(row => row.EquipmentId)];
        var held = EntityRepository.Get<PlayerEquipmentEntity>().Equipments.FirstOrDefault(prop => ids.Contains(prop.equipment_id));
        // With ids 7 and 9 and only 9 held the result is 9; with neither held it is 7. Without ids
        // it is null, and the article goes on to the ordinary dialogs.
        return ids is [] ? null : held?.equipment_id ?? ids[0];
    }

    void OnClickArticle(int articleId)
    {
        // The message carries just an id, so an article that the selected menu no longer has is
        // passed over.
        if (SelectedMenu is not { } menu || menu.Articles.FirstWith(article => article.article_id, articleId) is not { } article)
            return;

        var pack = new ShopPackInfo(article, menu);
        // The order of the tests decides: a video reward is never asked about in a dialog, and
        // parts go to their exchange even if they have several prices.
        if (article.IsAdvertisementReward)
            BuyForVideo(pack);
        else if (PropOfParts(article) is { } propId)
            ViewDirector.Push(
                "CommonEquipmentFragmentExchange", new CommonEquipmentFragmentExchangeDialogProperties { EquipmentId = propId });
        // The packs' sheet has room for one price, and no table of rising ones.
        else if (article.payment_items.Length > 1 || article.HasPriceVariation)
            ViewDirector.Push("TownShopConfirmDialog", new ShopConfirmProperties { ConfirmArticle = pack });
        else
        {
            var question = new ConfirmProperties { ViewName = ViewName, IsExchange = pack.IsExchange, IsSlider = true };
            question.SetItemPackInfo(pack);
            ViewDirector.Push(CommonShopConfirmPackDialogLayer.ViewName, question);
        }
    }

    void BuyForVideo(ShopConfirmArticle offer)
    {
        if (!ConfirmUtility.CheckBeforePurchase(offer, offer.IsExchange, this))
            return;
        // With the pass the article is bought at once through the ordinary request, and no video
        // is started.
        if (EntityRepository.Get<StageUpPassEntity>().IsEnableAdvertisementSkip)
        {
            Buy(offer.Article, 1);
            return;
        }

        var videos = ComponentLocator.Get<AdvertisementHandler>();
        videos.StartShowRewardedVideo(offer.Article.advertisement_reward_id, status =>
        {
            // Anything but Success sends no request. The screen may be gone by the time the answer
            // comes, and then the result is simply not shown.
            if (status == AdvertisementResultStatus.Success)
                videos.RequestRewardReceive(BuyRequest(offer.Article, 1), answer => this.OrNull()?.ShowBought(offer.Article, answer));
        });
    }

    static ShopBuyRequest BuyRequest(ShopArticle article, int count) => new()
    {
        article_id = article.article_id,
        quantity = count,
        needs_menu_response_after_purchase = true,
        current_item_info = [.. article.payment_items.Select(
            paid => new ItemEntity { type = paid.item_type, id = paid.item_id, quantity = paid.Possession })],
    };

    void Buy(ShopArticle article, int count) => this.Send(BuyRequest(article, count), answer => ShowBought(article, answer));

    void ShowBought(ShopArticle article, ShopBuyResponse answer)
    {
        // Three purchases of an article that gives 10 pieces are shown as 30. For a set the number
        // of sets is shown, here 3.
        var quantity = article.IsSetReward ? answer.quantity : answer.quantity * article.RewardItem.quantity;
        var place = answer.after_menu.MenuType == ShopMenuType.exchange ? "Exchange" : "Shop";
        var view = ViewDirector.CreateView(CommonPurchasedDialogLayer.ViewName);
        // Only items with a gain are listed, so what was paid does not appear among the purchased
        // items.
        view.Properties = new CommonPurchasedDialogProperties
        {
            Title = LocalizationText.Get($"PurchasedDialog-Title-{place}"),
            Message = LocalizationText.Format($"PurchasedDialog-Message-{place}", article.Name, quantity),
            PurchasedItems = [.. answer.updated_items.Where(item => item.Gain > 0).Select(item => item.ToCommonItemListContent())],
            WalletItems = [.. article.payment_items.Select(paid => new WalletItem(paid.ItemType, paid.item_id))],
        };
        lineup.SetChargeRewardBadgeEnable(answer.has_unreceived_charge_rewards);
        ItemDialogUtility.StartGetFlow(view, answer.updated_items, answer.converted_items, null, null, null);
    }

    void AskToRefresh()
    {
        if (SelectedMenu is { } menu && CheckOpen(menu))
            ViewDirector.Push("TownShopRefreshDialog", new ShopRefreshDialogProperties { ShopMenu = menu });
    }

    void UpdateLineup(ShopMenu menu)
    {
        // The shelf's own renewal came due while the question was open. The new list is fetched
        // instead, so that neither a free refill nor coins go on a shelf that renews anyway.
        if (menu.NextAutoUpdateAt <= ServerDateTime.Now)
        {
            this.ShowLocalizedToast("shop.renewed.meanwhile");
            RefreshList();
            return;
        }

        // Whether the refill is free is read at the time of sending: with 1 free refill left the
        // flag is true, with 0 it is false.
        var request = new ShopLineupUpdateRequest { menu_id = menu.menu_id, is_for_free_update = menu.RemainingFreeUpdateCount > 0 };
        this.Send(request, _ => this.ShowLocalizedToast("shop.refreshed"));
    }
}

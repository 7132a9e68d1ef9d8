/*
 * Draws one article as a card on a shelf and reports clicks on it. BaseShopLineupCell.Setup does
 * the common part, including limits, locks and prices; the two derived cells call it and then add
 * a thumbnail with a quantity, or a banner with a description. A cell can be set up again for
 * another article, so nodes and states are switched both on and off each time. A click publishes
 * the article's id and buys nothing by itself.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Shop;

/// <summary>An article on a shelf. It holds the states "soldOut", "patrons" and "video", the last also as "skip".</summary>
public abstract class BaseShopLineupCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public Text nameText = null!;
    public Text limitPurchasedText = null!;
    public Node goLimit = null!;
    public ShopArticleLimitText limitText = null!;
    public Node goDiscount = null!;
    public Text discountText = null!;
    public Node goBadge = null!;
    public Text soldOutText = null!;
    public CommonLock vipLock = null!;

    /// <summary>One for each thing that it is paid with.</summary>
    public List<Price> prices = [];

    public int ArticleId { get; private set; }

    public virtual void Setup(ShopArticle article, bool isExchange)
    {
        // Read through the interface, because members with a default body there cannot be reached
        // through the class.
        IHasLimitArticle limits = article;
        var isSoldOut = article.IsSoldOut();
        // Being sold out takes precedence, so such an article never shows the "patrons" state too.
        // Only the article's own VIP level counts here, not the menu's.
        var lacksRank = !isSoldOut && EntityRepository.Get<PlayerEntity>().Player.VipLevel < article.open_vip_level;
        ArticleId = article.article_id;
        nameText.Set(article.Name);
        // With a limit of 5 and 2 bought this says 3 of 5. The floor of 0 keeps a count above the
        // limit from showing as negative.
        limitPurchasedText.SetOrHide(isSoldOut || !article.HasLimit() ? ""
            : LocalizationText.Format(
                "shop.left", Math.Max(0, article.MaxLimitQuantity() - article.PurchasedQuantity()), article.MaxLimitQuantity()));
        // A limit on the total alone does not show this tag.
        goLimit.SetActive(limits.HasDailyLimit || limits.HasWeeklyLimit || limits.HasMonthlyLimit);
        limitText.Setup(article);
        goDiscount.SetActive(article.HasDiscountRate && !isSoldOut);
        discountText.Set(article.display_discount_rate);
        // Marks only what is free and can be had now, neither sold out nor locked by rank.
        goBadge.SetActive(!isSoldOut && !lacksRank && article.IsPaymentFree);
        soldOutText.SetLocalizationKey(SoldOutKey(limits, isExchange));
        vipLock.Setup(CommonLock.LockType.VipRankShort, article.open_vip_level);
        Node.SetState("soldOut", isSoldOut);
        Node.SetState("patrons", lacksRank);
        // Only the colour is chosen here; the click listener makes no check of its own.
        button.SetColor(!isSoldOut && !lacksRank);
        ShowPrices(article);
    }

    /// <summary>
    /// The id is read at the click, so the listener added once reports whichever article the cell
    /// shows by then.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickLineupMessage(ArticleId)));

    /// <summary>
    /// Possession is tested before the daily limit. A weekly, monthly or total limit ends in the
    /// general words, which differ for an exchange.
    /// </summary>
    static string SoldOutKey(IHasLimitArticle article, bool isExchange) => article switch
    {
        { IsSoldOutBecauseAlreadyPossession: true } => "shop.sold_out.owned",
        { IsDailyLimitOver: true } => "shop.sold_out.today",
        _ => isExchange ? "shop.sold_out.swapped" : "shop.sold_out",
    };

    void ShowPrices(ShopArticle article)
    {
        var isForVideo = article.IsAdvertisementReward;
        Node.SetState("video", isForVideo);
        Node.SetState("skip", isForVideo && EntityRepository.Get<StageUpPassEntity>().IsEnableAdvertisementSkip);
        foreach (var (index, price) in prices.Index())
        {
            // An article earned by watching a video gets no payment at all, so each price view is
            // hidden even if payment items exist.
            var payment = isForVideo ? null : article.payment_items.ElementAtOrDefault(index);
            price.Node.SetActive(payment is not null);
            // A payment of quantity 0 stays visible and reads as free. A hidden view takes the
            // same path, which clears its stored cost, so it does not judge the former article's
            // price when enabled again.
            if (payment is { quantity: > 0 })
                price.SetupCost(payment.quantity, payment.ItemType, payment.item_id);
            else
                price.SetupFree();
        }
    }
}

public sealed class ShopGeneralLineupCell : BaseShopLineupCell
{
    public CommonItemTypeThumbnail rewardItemThumbnail = null!;
    public Text quantityText = null!;

    public override void Setup(ShopArticle article, bool isExchange)
    {
        base.Setup(article, isExchange);
        rewardItemThumbnail.Setup(article.RewardItemType, article.RewardItem.id, article.RewardItem.quantity);
        quantityText.Set(article.RewardItem.quantity);
    }
}

/// <summary>
/// Shows no reward thumbnail or quantity, so the banner and the description have to say what is
/// sold.
/// </summary>
public sealed class ShopSpecialLineupCell : BaseShopLineupCell
{
    public UITextureLoader banner = null!;
    public Text descriptionText = null!;

    public override void Setup(ShopArticle article, bool isExchange)
    {
        base.Setup(article, isExchange);
        banner.ShowFile(article.BannerPath);
        descriptionText.Set(article.Description);
    }
}

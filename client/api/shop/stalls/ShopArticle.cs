/*
 * Derives what the shop shows for an article from its raw record: texts, reward, limits and rising
 * prices. Initialize has to run before the limits of an article with price bands are read. It
 * builds PriceVariations and stores in band how much of the current band is bought and how large
 * it is; these then stand in for the totals, and so also feed the sold-out check.
 * ShopMenu.UpdateArticles makes that call before it sorts.
 */
namespace Korvane.Network.Apis;

public partial class ShopArticle : IHasLimitArticle
{
    (int Purchased, int Limit) band;

    public string Name => LocalizationText.FromServer(name);
    public string Description => LocalizationText.FromServer(description);
    public string BannerPath => ResourcePaths.Format(PathType.ShopArticleThumbnail, resource_id);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    public bool HasEndAt => !EndAt.IsDefault();
    public bool HasDiscountRate => display_discount_rate > 0;
    public bool HasOpenVipRank => open_vip_level > 0;
    public bool IsAdvertisementReward => advertisement_reward_id != 0;
    /// <summary>
    /// Free means no payment items at all, or a first one with quantity 0. Articles with an
    /// advertisement reward are left out, as they ask for something else.
    /// </summary>
    public bool IsPaymentFree => payment_items is [] or [{ quantity: 0 }, ..] && !IsAdvertisementReward;

    /// <summary>
    /// An empty list gives a blank entity, so the properties below need no null check. With several
    /// rewards they describe the first.
    /// </summary>
    public ItemEntity RewardItem => reward_items.FirstOrDefault() ?? new();
    public ItemType RewardItemType => RewardItem.ItemType;
    public string RewardItemName => RewardItemType.ToName(RewardItem.id);
    public string RewardItemDescription => RewardItemType.ToDescription(RewardItem.id);
    public string RewardThumbnailId => RewardItemType.ToThumbnailId(RewardItem.id);
    public long RewardPossession => RewardItemType.ToPossession(RewardItem.id);
    public bool IsSetReward => reward_items.Length > 1;
    public bool IsRewardBoxOnly => reward_items is [var only] && only.ItemType.IsBox(only.id);

    public int PurchasedDailyQuantity => daily_purchased_quantity;
    public int MaxDailyLimitQuantity => daily_max_quantity;
    public int PurchasedWeeklyQuantity => weekly_purchased_quantity;
    public int MaxWeeklyLimitQuantity => weekly_max_quantity;
    public int PurchasedMonthlyQuantity => monthly_purchased_quantity;
    public int MaxMonthlyLimitQuantity => monthly_max_quantity;

    /// <summary>With rising prices the totals are those of the current price band.</summary>
    public int PurchasedTotalQuantity => HasPriceVariation ? band.Purchased : total_purchased_quantity;

    /// <summary>
    /// Until Initialize has found a current band, band is (0, 0), which reads as no total limit.
    /// </summary>
    public int MaxTotalLimitQuantity => HasPriceVariation ? band.Limit : total_max_quantity;

    /// <summary>
    /// For these kinds of reward, owning one counts as sold out, whatever the purchase limits say.
    /// </summary>
    public bool IsSoldOutBecauseAlreadyPossession =>
        RewardItemType is ItemType.profile_icon_frame or ItemType.emblem or ItemType.movie or ItemType.voice or ItemType.still
            or ItemType.profile_frame
        && RewardPossession > 0;

    public bool HasPriceVariation => price_variation_group_id != 0;
    public ShopPriceVariationModel[]? PriceVariations { get; private set; }

    /// <summary>Finds the article's price bands among the groups that the shop knows.</summary>
    public void Initialize(IEnumerable<ShopPriceVariation>? priceVariations)
    {
        if (priceVariations is null || !HasPriceVariation)
            return;
        // An unknown group is logged and leaves the article without bands, so the rest of the menu
        // can still be set up.
        if (priceVariations.FirstWith(group => group.price_variation_group_id, price_variation_group_id) is not { } own)
        {
            Log.Error($"price_variation_group_id[{price_variation_group_id}]に一致するものが存在しません!!");
            return;
        }
        // Sorting comes before numbering, so that Index follows the order of the bands; the look
        // at the previous band below depends on it.
        PriceVariations =
            [.. own.price_variations.OrderBy(row => row.from).Select((row, index) => new ShopPriceVariationModel(this, row, index))];
        if (CurrentPriceVariation() is not { } current)
            return;
        // The first band has none before it: index -1 gives null, hence 0. With bands 1-3 and 4-10
        // and 5 bought, the 6th is next, and band becomes (5 - 4 + 1, 10 - 3), or 2 of 7. After
        // all 10 it is 7 of 7, which counts as sold out.
        var previousEnd = PriceVariations.ElementAtOrDefault(current.Index - 1)?.To ?? 0;
        band = (total_purchased_quantity - current.From + 1, current.To - previousEnd);
    }

    /// <summary>The band that prices the next purchase; the last one when all have been bought.</summary>
    public ShopPriceVariationModel? CurrentPriceVariation()
    {
        if (PriceVariations is null)
            return null;
        // The cap keeps the number inside the last band: with 10 bought and a last To of 10, next
        // is 10 and not 11. The cast to int? makes Max return null for an empty list, where it
        // would otherwise throw.
        var next = Math.Min(total_purchased_quantity + 1, PriceVariations.Max(row => (int?)row.To) ?? int.MaxValue);
        return PriceVariations.FirstOrDefault(row => row.From <= next && next <= row.To)
            ?? DataFault.Report<ShopPriceVariationModel>($"{next}回目に対応した価格変動のデータが存在しません!!");
    }
}

/*
 * Joins a shop article and the menu it is sold in into one object for the purchase checks and the
 * confirmation. ShopConfirmArticle passes the limits through from the article and combines the
 * demands of both sources. ShopPackInfo adds what a pack needs; its description and contents are
 * worked out once in the constructor, while the other values are read from the article or menu at
 * each access.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Shop;

/// <summary>An article together with what its menu demands, as the checks before a purchase read it.</summary>
public class ShopConfirmArticle(ShopArticle article, ShopMenu menu) : IConfirmArticle
{
    public ShopArticle Article => article;
    public bool IsExchange => menu.MenuType == ShopMenuType.exchange;
    /// <summary>
    /// Builds a new array at each read.
    /// </summary>
    public IPrice[] Prices => [.. article.payment_items];
    public bool IsRealMoney => false;
    public int DiscountRate => article.display_discount_rate;
    public int OpenPlayerRank => menu.open_player_rank;
    /// <summary>
    /// The stricter demand wins: 3 on the menu and 5 on the article gives 5. The player rank above
    /// is set by the menu alone.
    /// </summary>
    public int OpenVipRank => Math.Max(menu.open_vip_level, article.open_vip_level);
    public DateTimeOffset EndAt => menu.GetValidEndAt(article.HasEndAt, article.EndAt);

    public int PurchasedDailyQuantity => article.PurchasedDailyQuantity;
    public int MaxDailyLimitQuantity => article.MaxDailyLimitQuantity;
    public int PurchasedWeeklyQuantity => article.PurchasedWeeklyQuantity;
    public int MaxWeeklyLimitQuantity => article.MaxWeeklyLimitQuantity;
    public int PurchasedMonthlyQuantity => article.PurchasedMonthlyQuantity;
    public int MaxMonthlyLimitQuantity => article.MaxMonthlyLimitQuantity;
    public int PurchasedTotalQuantity => article.PurchasedTotalQuantity;
    public int MaxTotalLimitQuantity => article.MaxTotalLimitQuantity;
    public bool IsSoldOutBecauseAlreadyPossession => article.IsSoldOutBecauseAlreadyPossession;
}

/// <summary>The same as a pack. A box is listed by what it holds.</summary>
public sealed class ShopPackInfo : ShopConfirmArticle, IConfirmItemPackInfo
{
    public ShopPackInfo(ShopArticle article, ShopMenu menu) : base(article, menu)
    {
        // The box stays null for an ordinary article, and also when the master data has no such
        // item; both are then listed by their reward items.
        var box = article.IsRewardBoxOnly
            ? MasterDataManager.Current.ConsumableItem.FirstOrDefaultWithErrorLog(article.RewardItem.id) : null;
        PackDescription = article.Description + (box is null ? "" : BoxItemUtility.GetPackAddDescription(box));
        ContentItems = box is null ? ShopItem.ListOf(article.reward_items, article.IsSetReward) : [.. BoxItemUtility.CreateModels(box)];
    }

    public string PackName => Article.Name;
    public string PackDescription { get; }
    /// <summary>
    /// Only the first payment item is shown as the pack's price. Without one an empty item is
    /// returned, so the price is never null.
    /// </summary>
    public IPrice Price => Article.payment_items.FirstOrDefault() ?? new();
    public IConfirmItem[] ContentItems { get; }
}

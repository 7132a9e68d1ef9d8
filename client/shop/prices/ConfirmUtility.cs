/*
 * Decides whether an article can be bought and turns a refusal into something the player sees.
 * GetConfirmArticleInfo tests the conditions in a fixed order and returns the first that applies;
 * CanPurchase and CheckBeforePurchase both rest on it, so their view of an article is the same.
 * CheckBeforePurchase also speaks to the player, with a toast whose key comes from
 * GetLocalization, or through the caller's CanAfford for one kind of shortage. No state is kept
 * here, so each call judges by the player's present ranks and holdings.
 */
namespace Korvane.Common.Shop;

/// <summary>
/// The numbers do not give the order of the checks: AlreadyPossession is 9 and yet is tested first,
/// and both shortages are tested last.
/// </summary>
public enum ConfirmArticleStatus
{
    CanPurchase = 0,
    ShortageItem = 1,
    ShortageOshiOrHime = 2,
    TotalLimitOver = 3,
    DailyLimitOver = 4,
    WeeklyLimitOver = 5,
    MonthlyLimitOver = 6,
    ShortagePlayerRank = 7,
    ShortageVipRank = 8,
    AlreadyPossession = 9,
}

/// <summary>Whether an article can be bought, and if not, why.</summary>
public static class ConfirmUtility
{
    const string ToastPrefix = "ShopConfirmDialogLayer-Toast-";

    /// <summary>
    /// Looked up at each use, so a rank gained since the last check counts at once.
    /// </summary>
    static PlayerPlayer Player => EntityRepository.Get<PlayerEntity>().Player;

    /// <summary>The price comes only with the two shortages.</summary>
    public static (ConfirmArticleStatus Status, IPrice? Price) GetConfirmArticleInfo(IConfirmArticle article) => article switch
    {
        { IsSoldOutBecauseAlreadyPossession: true } => (ConfirmArticleStatus.AlreadyPossession, null),
        { IsTotalLimitOver: true } => (ConfirmArticleStatus.TotalLimitOver, null),
        { IsDailyLimitOver: true } => (ConfirmArticleStatus.DailyLimitOver, null),
        { IsWeeklyLimitOver: true } => (ConfirmArticleStatus.WeeklyLimitOver, null),
        { IsMonthlyLimitOver: true } => (ConfirmArticleStatus.MonthlyLimitOver, null),
        { HasOpenPlayerRank: true } when Player.Rank < article.OpenPlayerRank => (ConfirmArticleStatus.ShortagePlayerRank, null),
        { HasOpenVipRank: true } when Player.VipLevel < article.OpenVipRank => (ConfirmArticleStatus.ShortageVipRank, null),
        { IsRealMoney: false } when GetShortagePrice(article) is { } price =>
            (price.ItemType.IsOshiOrHime() ? ConfirmArticleStatus.ShortageOshiOrHime : ConfirmArticleStatus.ShortageItem, price),
        _ => (ConfirmArticleStatus.CanPurchase, null),
    };

    public static bool CanPurchase(IConfirmArticle article) => GetConfirmArticleInfo(article).Status == ConfirmArticleStatus.CanPurchase;

    /// <summary>If the purchase cannot go ahead, the player has been told why.</summary>
    public static bool CheckBeforePurchase(IConfirmArticle article, bool isExchange, Component caller)
    {
        var (status, price) = GetConfirmArticleInfo(article);
        // This status comes only from the arm that also returns a price, so the price is not null
        // here. The answer is CanAfford's own and no toast is shown. The amount is that of a
        // single purchase.
        if (status == ConfirmArticleStatus.ShortageOshiOrHime)
            return caller.CanAfford(price!.ItemType, price.Quantity, price.ItemId);
        // ShortageOshiOrHime has already returned above, so each refusal that gets here has a
        // toast key of its own.
        if (status != ConfirmArticleStatus.CanPurchase)
            caller.ShowLocalizedToast(GetLocalization(status, isExchange));
        return status == ConfirmArticleStatus.CanPurchase;
    }

    /// <summary>The key of the toast that explains a refusal; empty where there is none.</summary>
    public static string GetLocalization(ConfirmArticleStatus status, bool isExchange)
    {
        var place = isExchange ? "Exchange" : "Shop";
        // A daily limit in an exchange gives "ShopConfirmDialogLayer-Toast-DailyLimit-Exchange";
        // the item shortage has one key for both places. CanPurchase and ShortageOshiOrHime end in
        // the empty string.
        return status switch
        {
            ConfirmArticleStatus.ShortageItem => $"{ToastPrefix}Shortage",
            ConfirmArticleStatus.TotalLimitOver => $"{ToastPrefix}Limit-{place}",
            ConfirmArticleStatus.DailyLimitOver => $"{ToastPrefix}DailyLimit-{place}",
            ConfirmArticleStatus.WeeklyLimitOver => $"{ToastPrefix}WeeklyLimit-{place}",
            ConfirmArticleStatus.MonthlyLimitOver => $"{ToastPrefix}MonthlyLimit-{place}",
            ConfirmArticleStatus.ShortagePlayerRank => $"{ToastPrefix}PlayerRank-{place}",
            ConfirmArticleStatus.ShortageVipRank => $"{ToastPrefix}VipRank-{place}",
            ConfirmArticleStatus.AlreadyPossession => $"{ToastPrefix}AlreadyPossession-{place}",
            _ => "",
        };
    }

    /// <summary>
    /// Takes the first price, in array order, of which the player has too little; later shortages
    /// go unreported. Prices with quantity 0 are passed over, so a free article, or one with no
    /// prices, gives null and counts as payable.
    /// </summary>
    public static IPrice? GetShortagePrice(IConfirmArticle article) =>
        Array.Find(article.Prices, price => price.Quantity > 0 && price.ItemType.ToShortage(price.Quantity, price.ItemId) > 0);
}

/*
 * Works out whether an article is sold out and which purchase limit to show for it. An article
 * supplies a count and a maximum for the day, week, month and total, and default members judge
 * each period by itself. The extensions combine them: IsSoldOut looks at all four periods and at
 * possession, while the quantities to show come from a single period.
 */
namespace Korvane.Network.Apis;

/// <summary>An article of which only so many may be bought. A limit of 0 is none.</summary>
public interface IHasLimitArticle
{
    int PurchasedDailyQuantity { get; }
    int MaxDailyLimitQuantity { get; }
    bool HasDailyLimit => MaxDailyLimitQuantity > 0;
    /// <summary>
    /// With a maximum of 3, the third purchase makes this true; with a maximum of 0 it stays false
    /// at any count.
    /// </summary>
    bool IsDailyLimitOver => HasDailyLimit && PurchasedDailyQuantity >= MaxDailyLimitQuantity;
    int PurchasedWeeklyQuantity { get; }
    int MaxWeeklyLimitQuantity { get; }
    bool HasWeeklyLimit => MaxWeeklyLimitQuantity > 0;
    bool IsWeeklyLimitOver => HasWeeklyLimit && PurchasedWeeklyQuantity >= MaxWeeklyLimitQuantity;
    int PurchasedMonthlyQuantity { get; }
    int MaxMonthlyLimitQuantity { get; }
    bool HasMonthlyLimit => MaxMonthlyLimitQuantity > 0;
    bool IsMonthlyLimitOver => HasMonthlyLimit && PurchasedMonthlyQuantity >= MaxMonthlyLimitQuantity;
    int PurchasedTotalQuantity { get; }
    int MaxTotalLimitQuantity { get; }
    bool HasTotalLimit => MaxTotalLimitQuantity > 0;
    bool IsTotalLimitOver => HasTotalLimit && PurchasedTotalQuantity >= MaxTotalLimitQuantity;
    bool IsSoldOutBecauseAlreadyPossession { get; }
}

public static class IHasLimitArticleExtensions
{
    /// <summary>
    /// ShortestLimit returns a maximum of 0 only when no period has a limit, so this one test
    /// covers all four.
    /// </summary>
    public static bool HasLimit(this IHasLimitArticle article) => article.MaxLimitQuantity() > 0;

    public static bool IsSoldOut(this IHasLimitArticle article) =>
        article.IsDailyLimitOver || article.IsWeeklyLimitOver || article.IsMonthlyLimitOver || article.IsTotalLimitOver
        || article.IsSoldOutBecauseAlreadyPossession;

    /// <summary>Within the shortest period that has a limit.</summary>
    public static int PurchasedQuantity(this IHasLimitArticle article) => ShortestLimit(article).Purchased;

    public static int MaxLimitQuantity(this IHasLimitArticle article) => ShortestLimit(article).Max;

    /// <summary>
    /// The order of the arms decides: day, week, month, total. With 1 of 2 bought today and 5 of 5
    /// this week the result is (1, 2), although IsSoldOut is already true because of the week.
    /// </summary>
    static (int Purchased, int Max) ShortestLimit(IHasLimitArticle article) => article switch
    {
        { HasDailyLimit: true } => (article.PurchasedDailyQuantity, article.MaxDailyLimitQuantity),
        { HasWeeklyLimit: true } => (article.PurchasedWeeklyQuantity, article.MaxWeeklyLimitQuantity),
        { HasMonthlyLimit: true } => (article.PurchasedMonthlyQuantity, article.MaxMonthlyLimitQuantity),
        { HasTotalLimit: true } => (article.PurchasedTotalQuantity, article.MaxTotalLimitQuantity),
        _ => (0, 0),
    };
}

/*
 * Writes the maximum of the daily, weekly or monthly limit, whichever comes first in that order,
 * so 3 a day and 10 a week shows the 3. With none of them the old text stays, and the owner has to
 * hide it.
 */
namespace Korvane.Common.Shop;

/// <summary>Names the limit of an article's shortest period.</summary>
public sealed class ShopArticleLimitText : Component
{
    [Below] public Text limitText = null!;

    public void Setup(IHasLimitArticle article)
    {
        if (article.HasDailyLimit)
            SetupDailyLimit(article.MaxDailyLimitQuantity);
        else if (article.HasWeeklyLimit)
            Show("ShopArticleLimitText-Weekly", article.MaxWeeklyLimitQuantity);
        else if (article.HasMonthlyLimit)
            Show("ShopArticleLimitText-Monthly", article.MaxMonthlyLimitQuantity);
    }

    public void SetupDailyLimit(int dailyLimitQuantity) => Show("ShopArticleLimitText-Daily", dailyLimitQuantity);

    void Show(string key, int quantity) => limitText.Value = LocalizationText.Format(key, quantity);
}

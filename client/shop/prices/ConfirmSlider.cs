namespace Korvane.Common.Shop;

/// <summary>Chooses how many of an article are bought.</summary>
public sealed class ConfirmSlider : Component
{
    public const long MaxWithoutLimit = 100;

    public AmountSlider amount = null!;
    public string shopSliderLocalization = "confirm.count.shop";
    public string exchangeSliderLocalization = "confirm.count.exchange";

    /// <summary>As many as can be paid, within the tightest of its limits.</summary>
    public static long MaxCount(IConfirmArticle article)
    {
        if (article.IsRealMoney)
            return 1;
        (int Max, int Purchased)[] limits =
        [
            (article.MaxDailyLimitQuantity, article.PurchasedDailyQuantity),
            (article.MaxWeeklyLimitQuantity, article.PurchasedWeeklyQuantity),
            (article.MaxMonthlyLimitQuantity, article.PurchasedMonthlyQuantity),
            (article.MaxTotalLimitQuantity, article.PurchasedTotalQuantity),
        ];
        var allowed = limits.Where(limit => limit.Max > 0).Min(limit => (long?)limit.Max - limit.Purchased);
        var affordable = article.Prices.Where(price => price.Quantity > 0)
            .Min(price => (long?)price.ItemType.ToPossession(price.ItemId) / price.Quantity);
        return Math.Max(0, Math.Min(allowed ?? MaxWithoutLimit, affordable ?? MaxWithoutLimit));
    }

    /// <summary>Keeps the chosen count as far as it still can, and reports it at once.</summary>
    public void Setup(IConfirmArticle article, bool isExchange, Action<int> onUpdateSlider)
    {
        amount.titleText.SetLocalizationKey(isExchange ? exchangeSliderLocalization : shopSliderLocalization);
        amount.Setup(MaxCount(article), amount.Value, onUpdateSlider);
    }
}

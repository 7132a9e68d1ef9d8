/*
 * Fills the tags beside an article from either of two sources. Setup for a pack handles limit,
 * discount and validity period; Setup for a shop article handles the first two and hides the
 * period. Both go through SetupLimitTag and SetupDiscount, which can also be called alone.
 */
namespace Korvane.Common.Shop;

/// <summary>The tags of an article: how often it can be bought, its discount, how long it lasts.</summary>
public sealed class SaleTags : Component
{
    public ShopArticleLimitText limitText = null!;
    public Node goDiscountTag = null!;
    public Text discountText = null!;
    public Node goValidityPeriod = null!;
    public Text validityPeriodText = null!;
    public Node goAddDays = null!;
    public Text addDaysText = null!;

    public void Setup(IConfirmItemPackInfo packInfo)
    {
        SetupLimitTag(packInfo);
        SetupDiscount(packInfo.HasDiscount, packInfo.DiscountRate);
        // A mission pass counts as having a period even where HasPurchaseValidityPeriod keeps its
        // default of false.
        var hasPeriod = packInfo.HasPurchaseValidityPeriod || packInfo.IsMissionPass;
        goValidityPeriod.SetActive(hasPeriod);
        goAddDays.SetActive(hasPeriod && packInfo.IsAdvancePurchasePeriod);
        addDaysText.Set(packInfo.AdditionalValidityDays);
        // The order decides: a mission pass that is already running shows the days remaining, not
        // its end date. A pack that grants 30 days and is not running falls to the last case and
        // shows 30.
        validityPeriodText.Value = packInfo switch
        {
            { IsValidityPeriod: true } =>
                LocalizationText.Format("sale.running", TimeUtility.GetRemainingDaysString(packInfo.ValidityPeriodEndAt)),
            { IsMissionPass: true } => LocalizationText.Format("sale.until", packInfo.MissionPassPeriodEndAt),
            _ => LocalizationText.Format("sale.lasts", packInfo.AdditionalValidityDays),
        };
    }

    public void Setup(ShopArticle article)
    {
        SetupLimitTag(article);
        SetupDiscount(article.HasDiscountRate, article.display_discount_rate);
        // Hidden explicitly, as the same component may have shown a pack before.
        goValidityPeriod.SetActive(false);
        goAddDays.SetActive(false);
    }

    /// <summary>A limit on the total alone has no tag.</summary>
    public void SetupLimitTag(IHasLimitArticle article)
    {
        // The node is hidden when no periodic limit exists, because the text then keeps its former
        // words.
        limitText.Node.SetActive(article.HasDailyLimit || article.HasWeeklyLimit || article.HasMonthlyLimit);
        limitText.Setup(article);
    }

    public void SetupDiscount(bool hasDiscount, int discountRate)
    {
        goDiscountTag.SetActive(hasDiscount);
        discountText.Set(discountRate);
    }

    public void SetupDailyLimit(bool hasDailyLimit, int dailyLimitCount)
    {
        limitText.Node.SetActive(hasDailyLimit);
        limitText.SetupDailyLimit(dailyLimitCount);
    }
}

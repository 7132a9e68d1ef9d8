/*
 * Checks the status that ConfirmUtility gives an article and the highest count that ConfirmSlider
 * allows for it. Both tests sign in first and then read what the player holds, because the prices
 * are built just within or just beyond those holdings. The private Article record supplies the
 * limits, ranks and flags, and Costs supplies the price items.
 */
using Korvane.Common.Shop;
using Korvane.Services;
using static Korvane.Common.Shop.ConfirmArticleStatus;

namespace Korvane.Tests;

public sealed class PurchaseChecksTests : PlayerTest
{
    [Fact]
    public void LimitsComeBeforeRanksAndRanksBeforePrices()
    {
        SignIn(Preset.Mid);
        var (glass, coins) = ((int)ItemType.hime.ToPossession(), (int)ItemType.money.ToPossession());
        // One hime more than the player holds, so on its own this gives ShortageOshiOrHime. The
        // later cases add one obstacle at a time to show which is reported first. With several
        // prices the first short one decides: coins + 1 gives ShortageItem although the third
        // price is short too.
        var dear = new Article(Costs(ItemType.hime, glass + 1));
        (Article, ConfirmArticleStatus)[] cases =
        [
            (new(Costs(ItemType.hime, glass)), CanPurchase),
            (dear, ShortageOshiOrHime),
            (dear with { IsRealMoney = true }, CanPurchase),
            (new(Costs(ItemType.hime, 1), Costs(ItemType.money, coins + 1), Costs(ItemType.hime, glass + 1)), ShortageItem),
            (dear with { OpenVipRank = 99 }, ShortageVipRank),
            (dear with { OpenVipRank = 99, OpenPlayerRank = 99 }, ShortagePlayerRank),
            (dear with { OpenPlayerRank = 99, Weekly = (5, 5) }, WeeklyLimitOver),
            (dear with { Weekly = (5, 5), Total = (9, 9) }, TotalLimitOver),
            (dear with { Total = (9, 9), IsSoldOutBecauseAlreadyPossession = true }, AlreadyPossession),
        ];
        foreach (var (article, status) in cases)
            Assert.Equal(status, ConfirmUtility.GetConfirmArticleInfo(article).Status);
    }

    [Fact]
    public void TheSliderStopsAtWhateverRunsOutFirst()
    {
        SignIn(Preset.Mid);
        var glass = (int)ItemType.hime.ToPossession();
        // At one coin each, the limits decide the result: Weekly (3, 5) leaves 2 and Total (0, 9)
        // leaves 9, so the answer is 2. The case of 300 needs a player with at least 300 coins.
        var cheap = new Article(Costs(ItemType.money, 1));
        (Article, long)[] cases =
        [
            (new(Costs(ItemType.hime, 0)), ConfirmSlider.MaxWithoutLimit),
            (new(Costs(ItemType.money, 1), Costs(ItemType.hime, glass / 2)), 2),
            (new(Costs(ItemType.hime, glass + 1)), 0),
            (cheap with { Weekly = (3, 5), Total = (0, 9) }, 2),
            (cheap with { Weekly = (0, 5), Total = (8, 9) }, 1),
            (cheap with { Total = (0, 300) }, 300),
            (cheap with { IsRealMoney = true }, 1),
        ];
        foreach (var (article, most) in cases)
            Assert.Equal(most, ConfirmSlider.MaxCount(article));
    }

    static ShopPaymentItem Costs(ItemType type, int quantity) => new() { item_type = (int)type, quantity = quantity };

    /// <summary>
    /// A record, so that a case can change a single property using "with". Weekly and Total default
    /// to (0, 0), and a maximum of 0 must count as no limit, or the first case could not be
    /// purchasable.
    /// </summary>
    sealed record Article(params IPrice[] Prices) : IConfirmArticle
    {
        public (int Bought, int Max) Weekly { get; init; }
        public (int Bought, int Max) Total { get; init; }
        public bool IsRealMoney { get; init; }
        public bool IsSoldOutBecauseAlreadyPossession { get; init; }
        public int OpenPlayerRank { get; init; }
        public int OpenVipRank { get; init; }
        public int PurchasedDailyQuantity => 0;
        public int MaxDailyLimitQuantity => 0;
        public int PurchasedWeeklyQuantity => Weekly.Bought;
        public int MaxWeeklyLimitQuantity => Weekly.Max;
        public int PurchasedMonthlyQuantity => 0;
        public int MaxMonthlyLimitQuantity => 0;
        public int PurchasedTotalQuantity => Total.Bought;
        public int MaxTotalLimitQuantity => Total.Max;
    }
}

/*
 * Checks shop rules on the client's own data, mostly by building response objects by hand and
 * finishing them or by passing rows to the entities. The constructor loads the real game data and
 * signs in before each test, since the entities read through The<T>() belong to that session.
 * Priced builds the articles whose price depends on how many were bought.
 */
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class ShopRuleTests : EngineTest
{
    /// <summary>
    /// xUnit creates a new instance for each case, so what one case changes in the session is set
    /// up anew for the next.
    /// </summary>
    public ShopRuleTests()
    {
        GameData.UseReal();
        SignIn();
    }

    [Theory]
    [InlineData(0, 100, 0, 3, false)]
    [InlineData(3, 200, 0, 3, false)]
    [InlineData(4, 200, 1, 3, false)]
    [InlineData(10, 300, 4, 4, true)]
    public void ThePriceBandCountsItsOwnPurchases(int bought, int price, int boughtInBand, int limit, bool isSoldOut)
    {
        // The bands are passed out of order on purpose. The band is chosen by the next purchase:
        // after 3 bought, the fourth falls in 4 to 6 at 200 with 0 of 3 used. After 10 bought no
        // band is left, so the last one stays, with 4 of 4 used and sold out.
        var article = Priced(bought, (7, 10, 300), (1, 3, 100), (4, 6, 200));

        Assert.Equal(price, article.CurrentPriceVariation()?.Price);
        Assert.Equal((boughtInBand, limit, isSoldOut), (article.PurchasedQuantity(), article.MaxLimitQuantity(), article.IsSoldOut()));
    }

    [Fact]
    public void APurchaseThatNoBandCoversHasNeitherPriceNorLimit()
    {
        // With 3 bought, the fourth purchase falls into the gap between the bands 1 to 3 and 5 to
        // 10. The second article has a group without any bands.
        ShopArticle[] articles = [Priced(3, (1, 3, 100), (5, 10, 200)), Priced(0)];

        Assert.All(articles, article => Assert.Equal((null, false), (article.CurrentPriceVariation(), article.HasLimit())));
        Assert.Equal(2, TakeErrors().Count());
    }

    [Fact]
    public void APurchaseReordersItsMenuAndPutsOutTheFreeBadge()
    {
        new HomeResponse().OnFinishResponse();
        new ShopListResponse { menus = [new() { menu_id = 1, has_free_shop_articles = true }] }.OnFinishResponse();
        Assert.True(The<HomeEntity>().HasFreeShopArticles);

        // Article 1 has the highest priority but has used its daily limit of 1, so it goes last.
        // The others follow by falling priority, 5 before 1; article 2 is not sold out by its 5
        // purchases because its maximum is 0. The new menu carries no free flag, which clears the
        // badge.
        new ShopBuyResponse
        {
            after_menu = new() { menu_id = 1 },
            articles =
            [
                new() { article_id = 1, priority = 9, daily_max_quantity = 1, daily_purchased_quantity = 1 },
                new() { article_id = 2, priority = 1, daily_purchased_quantity = 5 },
                new() { article_id = 3, priority = 5 },
            ],
        }.OnFinishResponse();

        Assert.Equal([3, 2, 1], The<ShopEntity>().Menus.Single().Articles.Select(article => article.article_id));
        Assert.False(The<HomeEntity>().HasFreeShopArticles);
    }

    [Fact]
    public void AnOfferArrivesOnceAndStaysSeenAfterARestart()
    {
        // The same offers are handed over twice, yet each id is kept once, and in rising order
        // although 30 comes first.
        Offers().ToHotdealEntity(isSuppress: false);
        Offers().ToHotdealEntity(isSuppress: false);
        Assert.Equal([10, 30], The<HotdealEntity>().Hotdeals.Select(deal => deal.Id));

        The<HotdealEntity>().OpenManually(30);
        // A new sign-in receives both offers again. Offer 30 was opened before it, so only 10 may
        // still be new.
        SignIn(new() { player_hotdeals = Offers() });

        Assert.Equal(10, The<HotdealEntity>().Hotdeals.Single(deal => deal.IsNew).Id);

        static HotdealHotdealProduct[] Offers() => [new() { player_hotdeal_history_id = 30 }, new() { player_hotdeal_history_id = 10 }];
    }

    /// <summary>
    /// A day achieved today shows its own step, otherwise the next one: 2 achieved today gives 200,
    /// and 1 achieved earlier also gives 200. With all three achieved earlier, or none achieved but
    /// the flag set, no step matches and the goal is 0.
    /// </summary>
    [Theory]
    [InlineData(1, false, 200)]
    [InlineData(2, true, 200)]
    [InlineData(3, false, 0)]
    [InlineData(0, true, 0)]
    public void TodaysChargeGoalIsTheStepReachedOrTheNext(int achievedDays, bool isAchievedToday, int goal)
    {
        var steps = Enumerable.Range(1, 3).Select(day =>
            new DailyChargeBonusStep { day = day, required_consumption_point = day * 100, is_achieved = day <= achievedDays });

        Assert.Equal(goal, new DailyChargeBonusCampaign { steps = [.. steps], is_achieved_today = isAchievedToday }.RequiredPointToday());
    }

    /// <summary>
    /// The article and its group share id 1, which is how Initialize finds the bands. A band's
    /// price travels in the detail's quantity field.
    /// </summary>
    static ShopArticle Priced(int bought, params (int From, int To, int Price)[] bands)
    {
        var article = new ShopArticle { price_variation_group_id = 1, total_purchased_quantity = bought };
        var details = bands.Select(band => new ShopPriceVariationDetail { from = band.From, to = band.To, quantity = band.Price });
        article.Initialize([new() { price_variation_group_id = 1, price_variations = [.. details] }]);
        return article;
    }
}

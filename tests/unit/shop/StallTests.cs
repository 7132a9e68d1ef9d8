/*
 * Sends shop requests as a signed-in player and checks what is sold, what is refused and what it
 * costs. Order builds a purchase that states the player's true holdings, Articles fetches a
 * stall's current line-up, and SoldOut filters it. Tests move the clock with Wait to cross limit
 * periods, and edit the player through Services.Game when a preset lacks something. After such an
 * edit several of them sign in again, so that the client holds the new amounts before Order reads
 * them.
 */
using Korvane.Services;
using Korvane.Town.Shop;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class StallTests : PlayerTest
{
    /// <summary>
    /// Used both as the menu_id of requests and as the StallId of wares, so the two numberings have
    /// to agree.
    /// </summary>
    const int Basket = 1, Galley = 2;
    const int PaperFlower = 322;

    static long Glass => ItemType.hime.ToPossession();

    /// <summary>
    /// Each row is refused for the named reason. The last three show that a count must be positive
    /// and that a huge one is turned down and does not overflow into a valid cost.
    /// </summary>
    [Theory]
    [InlineData(Preset.Mid, 202, 2, "Korvane.Shop.OutOfDailyLimitError")]
    [InlineData(Preset.Mid, 302, 2, "Korvane.Shop.OutOfWeeklyLimitError")]
    [InlineData(Preset.Mid, 205, 11, "Korvane.Shop.OutOfWeeklyLimitError")]
    [InlineData(Preset.Mid, 304, 1, "Korvane.Shop.OutOfTotalLimitError")]
    [InlineData(Preset.Mid, 5007, 1, "Korvane.Shop.NotReachedVipLevelError")]
    [InlineData(Preset.New, 201, 1, "Korvane.Shop.NotSatisfyOpenConditionsError")]
    [InlineData(Preset.New, 110, 1, "Korvane.Shop.NotSatisfyOpenConditionsError")]
    [InlineData(Preset.New, 1104, 1, "Korvane.Shop.NotSatisfyOpenConditionsError")]
    [InlineData(Preset.Mid, 404, 1, ErrorCodes.NotEnough)]
    [InlineData(Preset.Mid, 1104, 0, ErrorCodes.Impossible)]
    [InlineData(Preset.Mid, 1104, -1, ErrorCodes.Impossible)]
    [InlineData(Preset.Mid, 1104, int.MaxValue, ErrorCodes.Impossible)]
    public void WhatMayNotBeBoughtIsRefused(Preset player, int articleId, int count, string error)
    {
        SignIn(player);
        Assert.Equal(error, Refused(Order(articleId, count)));
        // A refusal must leave the client and the service with the same state, so nothing may have
        // been taken before the error.
        AssertBothSidesAgree();
    }

    [Fact]
    public void NothingIsSoldBesideAPurseThatThePlayerDoesNotHave()
    {
        SignIn(Preset.Mid);
        // Two separate requests, because each is altered in its own way: one claims a single unit
        // more than is held, the other states no holdings at all.
        var (richer, silent) = (Order(205, 1), Order(205, 1));
        richer.current_item_info[0].quantity++;
        silent.current_item_info = [];
        Assert.All([richer, silent], order => Assert.Equal(ErrorCodes.NotEnough, Refused(order)));
        AssertBothSidesAgree();
    }

    [Fact]
    public void EachPurchaseCostsItsOwnStepAndDailyLimitsBeginAnew()
    {
        SignIn(Preset.Mid);
        var glass = Glass;
        Ask(Order(205, 4));
        // Four bought in one order are priced step by step: three at 50 and the fourth at 80, 230
        // together.
        Assert.Equal(glass - 3 * 50 - 80, Glass);

        Ask(Order(202, 1));
        Assert.Equal([202], SoldOut(Galley));
        Wait(TimeSpan.FromDays(1));
        Assert.Empty(SoldOut(Galley));
        Ask(Order(202, 1));
        // Going back a day must show the article sold out again, so purchases are judged by the
        // day they were made on and not by a counter that was cleared.
        Wait(TimeSpan.FromDays(-1));
        Assert.Equal([202], SoldOut(Galley));
    }

    [Theory]
    [InlineData(202, "2025-06-18")]
    [InlineData(302, "2025-06-23")] // a Monday
    [InlineData(205, "2025-06-23")] // whose price rises meanwhile
    [InlineData(306, "2025-07-01")]
    [InlineData(1504, "2025-06-25")] // the next season
    public void ALimitHoldsUntilTheLastHourOfItsPeriod(int articleId, string nextPeriod)
    {
        SignIn(Preset.Veteran);
        // Buying up to the limit can need more of this medal than the preset has. The sign-in that
        // follows brings the gift to the client, whose holdings Order reports.
        Services.Game.EditPlayer(ledger => ledger.Give(new Goods(ItemType.medal, PaperFlower, 250)));
        SignIn();
        var (stallId, limit) = Ware.All.Where(ware => ware.Id == articleId).Select(ware => (ware.StallId, ware.Limit)).First();
        Ask(Order(articleId, limit));
        // At 04:00 on the first day of the next period the old limit still holds, and an hour
        // later it is gone. The change of period therefore comes after 04:00 and no later than
        // 05:00.
        Wait(ServerDateTime.ParseOrDefault($"{nextPeriod} 04:00") - Services.Clock.Now);
        Assert.Contains(articleId, SoldOut(stallId));
        Wait(TimeSpan.FromHours(1));
        Assert.DoesNotContain(articleId, SoldOut(stallId));
    }

    [Fact]
    public void OnlyWhatWasDrawnIsSoldAndARefreshIsPaidOnceTheFreeOnesAreGone()
    {
        SignIn(Preset.New);
        Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 2);
        // Picks the first id from 101 to 116 that is missing from the current line-up, so the test
        // does not depend on what was drawn.
        var absent = Enumerable.Range(101, 16).Except(Articles(Basket).Select(article => article.article_id)).First();
        Assert.Equal("Korvane.Shop.NotDrawnArticleError", Refused(Order(absent, 1)));
        // A paid refresh is refused while free ones remain, so the two free rounds below have to
        // come first.
        Assert.Equal("Korvane.Shop.UpdateCountErrorByPaid", Refused(new ShopLineupUpdateRequest { menu_id = Basket }));

        // Read before the free refreshes, so the final difference of 20 also proves that those
        // cost nothing.
        var glass = Glass;
        for (var round = 0; round < 2; round++)
            Ask(new ShopLineupUpdateRequest { menu_id = Basket, is_for_free_update = true });
        Assert.Equal("Korvane.Shop.OverLineupUpdateByFreeError",
            Refused(new ShopLineupUpdateRequest { menu_id = Basket, is_for_free_update = true }));
        Ask(new ShopLineupUpdateRequest { menu_id = Basket });
        Assert.Equal(glass - 20, Glass);
        AssertBothSidesAgree();
    }

    [Fact]
    public void ARefreshBringsWhatWasNotOnShowAndFillsUpWhatWasBoughtIfItIsPaid()
    {
        const int FreePolish = 110, KeyForAVideo = 111;
        SignIn(Preset.Mid);
        Services.Game.EditPlayer(ledger => ledger.Give(Goods.SeaGlass(5000), Goods.Coins(500_000)));
        SignIn();
        // Buys the full daily amount of all but the one article left out, so that exactly one
        // remains for sale.
        foreach (var article in Articles(Basket).Where(article => article.article_id != KeyForAVideo))
            Ask(Order(article.article_id, article.daily_max_quantity));
        Assert.Equal(Articles(Basket).Length - 1, SoldOut(Basket).Count());
        // Turned into a list at once, because the line-up is about to change and a lazy query
        // would compare against the new one.
        var hidden = Ware.All.Where(ware => ware.StallId == Basket).Select(ware => ware.Id)
            .Except(Articles(Basket).Select(article => article.article_id)).ToList();

        var menu = Ask(new ShopLineupUpdateRequest { menu_id = Basket, is_for_free_update = true }).after_menu;
        // The first argument is the larger set: each ware that was hidden must now be on show.
        Assert.Subset(Articles(Basket).Select(article => article.article_id).ToHashSet(), hidden.ToHashSet());
        // A free refresh does not restock, so more than this one article is still sold out. The
        // paid refresh below restocks the rest and leaves only this one.
        Assert.NotEqual([FreePolish], SoldOut(Basket));
        // Uses up the remaining free refreshes, since a paid one would be refused before that.
        while (menu.RemainingFreeUpdateCount > 0)
            menu = Ask(new ShopLineupUpdateRequest { menu_id = Basket, is_for_free_update = true }).after_menu;
        Ask(new ShopLineupUpdateRequest { menu_id = Basket });
        Assert.Equal([FreePolish], SoldOut(Basket));
    }

    [Fact]
    public void ASoldOutArticleGivesWayToItsOwnReplacement()
    {
        ShopArticle[] articles = [Article(1, isSoldOut: true), Article(2, isSoldOut: true), Article(3), Article(4),
            Article(5, isSoldOut: true)];
        ReplaceArticleAfterSoldOut[] pairs = [new() { BeforeArticleId = 1, AfterArticleId = 4 },
            new() { BeforeArticleId = 2, AfterArticleId = 5 }];
        // Article 1 is sold out and its replacement 4 is open, so 4 takes its place. Article 2
        // stays because its replacement 5 is sold out too, and 5 is then not shown. Open articles
        // come first by falling priority, then the sold-out one: 4, 3, 2.
        Assert.Equal([4, 3, 2], ShopArticleModel.Of(articles, pairs).Select(model => model.Article.article_id));

        static ShopArticle Article(int id, bool isSoldOut = false) =>
            new() { article_id = id, priority = id, total_max_quantity = 1, total_purchased_quantity = isSoldOut ? 1 : 0 };
    }

    [Fact]
    public void ABadgeComesBackWithANewLineup()
    {
        var menu = new ShopMenu { menu_id = 7, is_article_update = true, next_auto_update_at = "2025-06-18T05:00:00+09:00" };
        Assert.True(ShopBadgeManager.IsBadgeOn(menu));
        // Records the update time the player has seen. The badge stays off while the menu still
        // reports that time and returns when it reports another.
        ShopBadgeManager.SetNextAutoUpdateAt(menu.menu_id, menu.NextAutoUpdateAt);
        Assert.False(ShopBadgeManager.IsBadgeOn(menu));
        menu.next_auto_update_at = "2025-06-19T05:00:00+09:00";
        Assert.True(ShopBadgeManager.IsBadgeOn(menu));
    }

    [Fact]
    public void BothSidesCountTheSamePointsForWhatWasPaid()
    {
        SignIn(Preset.Veteran);
        Ask(Order(404, 1));
        // Read before the request below, whose response could overwrite the client's own count and
        // make the comparison meaningless.
        var counted = EntityRepository.Get<PlayerEntity>().ConsumptionPoint.TotalPoint;
        Assert.Equal(Ask(new ChargeChargeRewardInfoRequest()).consumption_point_info.TotalPoint, counted);
    }

    /// <summary>
    /// Takes the prices of the first ware with this id and replaces each quantity with what the
    /// player holds. It throws for an id that is not in Ware.All.
    /// </summary>
    static ShopBuyRequest Order(int articleId, int count) => new()
    {
        article_id = articleId,
        quantity = count,
        current_item_info = [.. Ware.All.First(ware => ware.Id == articleId).Prices
            .Select(price => (price with { Quantity = price.Type.ToPossession(price.Id) }).ToRecord())],
    };

    /// <summary>
    /// Asks for the menu list before the detail, and asks anew on each call, so the result follows
    /// the clock and earlier purchases.
    /// </summary>
    ShopArticle[] Articles(int menuId)
    {
        Ask(new ShopListRequest { menu_types = [(int)ShopMenuType.shop] });
        return Ask(new ShopDetailRequest { menu_id = menuId }).articles;
    }

    IEnumerable<int> SoldOut(int menuId) => Articles(menuId).Where(article => article.IsSoldOut()).Select(article => article.article_id);
}

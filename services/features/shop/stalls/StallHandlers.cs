/*
 * Answers the calls for looking at stalls, buying a ware and refreshing a shelf. Each builds a
 * Shelf for the stall and the player; Shelf works out the draw and the counts, while these
 * handlers refuse what is not allowed and move goods through call.Ledger. Buying and refreshing
 * check first, then pay, then write the new count, and describe the shelf last so that the answer
 * shows it.
 */
namespace Korvane.Services;

/// <summary>The Shop and the Swap Shop.</summary>
static class StallHandlers
{
    /// <summary>
    /// Stalls the player has not opened yet are listed too, with the rank and patron level they
    /// need.
    /// </summary>
    public static ShopListResponse List(ShopListRequest request, Call call) => new()
    {
        menus = [.. Stall.All.Where(stall => request.menu_types.Contains((int)stall.Type) && stall.IsUp(call.Now))
            .Select(stall => new Shelf(stall, call).Menu())],
    };

    public static ShopDetailResponse Detail(ShopDetailRequest request, Call call)
    {
        var shelf = new Shelf(Stall.Named(request.menu_id, call), call);
        return new()
        {
            menu = shelf.Menu(),
            articles = shelf.Articles(),
            price_variations = [.. shelf.Wares.Where(ware => ware.Steps is not [])
                .Select(ware => new ShopPriceVariation { price_variation_group_id = ware.Id, price_variations = ware.Steps })],
        };
    }

    public static ShopBuyResponse Buy(ShopBuyRequest request, Call call)
    {
        // Serves only to find the stall; goods and prices come from the shelf's copy below, in
        // which a drawn unit is filled in.
        var listed = Ware.All.FirstOrDefault(ware => ware.Id == request.article_id)
            ?? throw Refusal.Impossible("There is no such article.");
        var (stall, count) = (Stall.Named(listed.StallId, call), PriceBands.Positive(request.quantity));
        var shelf = new Shelf(stall, call);
        var ware = Array.Find(shelf.Wares, ware => ware.Id == listed.Id) ?? throw new Refusal("Korvane.Shop.NotDrawnArticleError");
        var bought = shelf.Bought(ware);
        RequireOpen(stall, call);
        if (call.Player.PatronLevel < ware.Patron)
            throw new Refusal("Korvane.Shop.NotReachedVipLevelError");
        // With a limit of 5 and 3 bought, 2 more pass and 3 are refused; a limit of 0 is not
        // checked.
        if (ware.Limit > 0 && bought + count > ware.Limit)
            throw new Refusal(LimitError(ware.Per));
        if (ware.Goods.Any(call.Player.HasTheOnly))
            throw new Refusal(LimitError(LimitPeriod.Ever));

        call.Ledger.RequireAsShown(ware.Prices, request.current_item_info);
        // Stepped prices are paid piece by piece. With steps "3:10 5:20" and 2 bought, three more
        // are numbers 3, 4 and 5 and cost 10 + 20 + 20 = 50.
        call.Ledger.Pay(ware.Steps is []
            ? ware.Prices.Select(price => price.Times(count))
            : Enumerable.Range(bought + 1, count).SelectMany(ware.PricesOf));
        call.Ledger.Give(ware.Goods.Select(goods => goods.Times(count)));
        // Comes after the payment, so that the count stays as it was if Pay throws, and before the
        // menu, which reads it.
        shelf.Book(ware, count);

        var response = new ShopBuyResponse { article_id = ware.Id, quantity = count };
        if (request.needs_menu_response_after_purchase)
            (response.after_menu, response.articles) = (shelf.Menu(), shelf.Articles());
        return response;
    }

    public static ShopLineupUpdateResponse Refresh(ShopLineupUpdateRequest request, Call call)
    {
        var stall = Stall.Named(request.menu_id, call);
        var before = new Shelf(stall, call);
        var (free, paid) = before.Refreshes;
        RequireOpen(stall, call);
        if (!stall.Renews)
            throw new Refusal("Korvane.Shop.CantLineupUpdateError");
        // Free refreshes must be used up before paid ones: with 2 a day and 1 used, only a free
        // request passes; with both used, only a paid one.
        if (request.is_for_free_update != free < before.FreeRefreshes)
            throw new Refusal(request.is_for_free_update
                ? "Korvane.Shop.OverLineupUpdateByFreeError" : "Korvane.Shop.UpdateCountErrorByPaid");

        call.Ledger.Pay(Goods.SeaGlass(request.is_for_free_update ? 0 : Shelf.RefreshPrice));
        // Written before the new Shelf is made, as its draw depends on the count.
        call.Player.Today.Refreshes[stall.Id] = request.is_for_free_update ? new(free + 1, paid) : new(free, paid + 1);
        var after = new Shelf(stall, call);
        // Whoever has bought the shelf empty must not pay for seeing it empty again.
        if (!request.is_for_free_update)
            after.Refill();
        return new() { after_menu = after.Menu(), articles = after.Articles(), used_items = call.Ledger.TakeChanges() };
    }

    public static bool HasFreeWares(Call call) => call.Player.HasOpened(StageLocks.Shop)
        && Stall.All.Any(stall => stall.Type == ShopMenuType.shop && stall.IsUp(call.Now) && new Shelf(stall, call).HasFreeWares());

    static void RequireOpen(Stall stall, Call call)
    {
        if (!stall.IsOpenTo(call.Player))
            throw new Refusal("Korvane.Shop.NotSatisfyOpenConditionsError");
    }

    /// <summary>
    /// Term has no message of its own and shares that of the total limit with Ever.
    /// </summary>
    static string LimitError(LimitPeriod period) => period switch
    {
        LimitPeriod.Day => "Korvane.Shop.OutOfDailyLimitError",
        LimitPeriod.Week => "Korvane.Shop.OutOfWeeklyLimitError",
        LimitPeriod.Month => "Korvane.Shop.OutOfMonthlyLimitError",
        _ => "Korvane.Shop.OutOfTotalLimitError",
    };
}

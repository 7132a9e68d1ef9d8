/*
 * Works out what one stall shows one player at this moment: its wares, the purchases made of them
 * and the refreshes used. Wares is drawn once per Shelf and kept, so after a refresh is counted a
 * new Shelf is needed to see the new draw. Purchase counts are read from the player each time, so
 * Menu and Articles show what Book has just written.
 */
namespace Korvane.Services;

/// <summary>A stall as one player finds it now.</summary>
sealed class Shelf(Stall stall, Call call)
{
    public const int RefreshPrice = 20;

    const int FreeRefreshesADay = 2;

    readonly Player player = call.Player;

    public Refreshes Refreshes => player.Today.Refreshes.GetValueOrDefault(stall.Id);
    /// <summary>
    /// A stall that does not renew has none, whatever the player's pass adds.
    /// </summary>
    public int FreeRefreshes => stall.Renews ? FreeRefreshesADay + player.PassBuff(StageUpPassBuffType.shop_free_renew_count, call.Now) : 0;

    /// <summary>The draw follows from the player, the day and the refreshes so far, so it need not be kept.</summary>
    public Ware[] Wares => field ??= Draw();

    public int Bought(Ware ware) => CountOf(ware).Times;

    /// <summary>
    /// CountOf supplies the present period, so booking onto an outdated count replaces it and
    /// starts from 0.
    /// </summary>
    public void Book(Ware ware, int times) => player.WaresBought[ware.Id] = CountOf(ware) with { Times = Bought(ware) + times };

    /// <summary>The day's limits of the drawn wares begin anew.</summary>
    public void Refill()
    {
        // Booking the negative brings a count to 0, as in 3 - 3, and leaves wares that are not on
        // show alone.
        foreach (var ware in Wares.Where(ware => ware.IsDrawn))
            Book(ware, -Bought(ware));
    }

    public ShopMenu Menu() => new()
    {
        menu_id = stall.Id,
        menu_type = (int)stall.Type,
        name = stall.Name.In(player.Language),
        catch_copy = stall.Cry.In(player.Language),
        resource_id = stall.Picture,
        article_display_type = (int)stall.Display,
        catalog_type = (int)stall.Catalog,
        open_player_rank = stall.Rank,
        open_vip_level = stall.Patron,
        end_at = stall.EndAt(call.Now)?.ToISOString() ?? "",
        is_display_badge_of_new_shop = stall.EndAt(call.Now) is not null,
        has_free_shop_articles = HasFreeWares(),
        useable_items = [.. Wares.SelectMany(ware => ware.Prices).Where(price => price.Quantity > 0)
            .Select(price => (price.Type, price.Id)).Distinct().Order()
            .Select(price => new ShopUseableItem { item_type = (int)price.Type, item_id = price.Id })],
        is_article_update = stall.Renews,
        last_auto_updated_at = stall.Renews ? call.Now.DayStart.ToISOString() : "",
        next_auto_update_at = stall.Renews ? call.Now.DayStart.AddDays(1).ToISOString() : "",
        max_manual_update_count_by_free = FreeRefreshes,
        executed_manual_update_count_by_free = Refreshes.Free,
        needs_coin_for_manual_update = stall.Renews ? RefreshPrice : 0,
    };

    public ShopArticle[] Articles() => [.. Wares.Select(Describe)];

    /// <summary>
    /// A free ware counts only with a Limit above 0, since Bought must be below it.
    /// </summary>
    public bool HasFreeWares() => stall.IsOpenTo(player) && Wares.Any(ware => ware.IsFree && Bought(ware) < ware.Limit);

    /// <summary>
    /// A count from an earlier period is ignored, not deleted: three bought yesterday under a daily
    /// limit read as 0 today.
    /// </summary>
    WareCount CountOf(Ware ware) => player.WaresBought.GetValueOrDefault(ware.Id) is { } count && count.Period == PeriodOf(ware)
        ? count
        : new(PeriodOf(ware), 0);

    /// <summary>The day's order goes round, so that a refresh first brings what was not on show.</summary>
    Ware[] Draw()
    {
        var refreshes = Refreshes.Free + Refreshes.Paid;
        var stock = Ware.All.Where(ware => ware.StallId == stall.Id).ToArray();
        var drawn = Array.FindAll(stock, ware => ware.IsDrawn);
        // Seeded without the refreshes, so the order stays the same all day and a refresh only
        // moves the window along it.
        DiceAfter(0).Shuffle(drawn);
        var slots = stall.Slots + VipBonusType.shop_add_article_slot_count.TotalBonusValue(player.PatronLevel);
        // With 8 drawn wares and 3 slots, the first show is places 0 to 2, after one refresh 3 to
        // 5, after two 6, 7 and 0. Math.Min keeps a ware from appearing twice when the slots
        // outnumber the wares; with no drawn wares the range is empty, so nothing is divided by 0.
        var onShow = Enumerable.Range(refreshes * stall.Slots, Math.Min(slots, drawn.Length)).Select(turn => drawn[turn % drawn.Length]);
        var unitId = DiceAfter(refreshes).Pick(Tables.SubUnit).Id;
        // A fragment with Id 0 stands for a unit still to be picked, and the copy made here names
        // it. Buying must therefore use the ware from the shelf, not the one in Ware.All.
        return [.. stock.Where(ware => !ware.IsDrawn).Concat(onShow).Select(ware =>
            ware.Goods is [{ Type: ItemType.sub_unit_fragment, Id: 0 } stubs] ? ware with { Goods = [stubs with { Id = unitId }] } : ware)];
    }

    /// <summary>
    /// The same seed gives the same sequence, so a later call repeats the draw. Changing a factor
    /// here would alter shelves in the middle of a day.
    /// </summary>
    Random DiceAfter(int refreshes) =>
        new((int)(player.ShortId % 9973) + 31 * call.Now.GameDate.DayNumber + 7919 * refreshes);

    /// <summary>
    /// A term is known by the day it ends, so a tide's counts lapse when the next tide sets a new
    /// end. Ever, and a stall without end, use the default date, which does not change.
    /// </summary>
    DateOnly PeriodOf(Ware ware) => ware.Per switch
    {
        LimitPeriod.Day => call.Now.GameDate,
        LimitPeriod.Week => call.Now.WeekStart.GameDate,
        LimitPeriod.Month => call.Now.MonthStart.GameDate,
        LimitPeriod.Term => stall.EndAt(call.Now)?.GameDate ?? default,
        _ => default,
    };

    /// <summary>
    /// The payment_items show the price of the next purchase, number bought + 1. The priority falls
    /// from Wares.Length to 1, which keeps the order of Wares.
    /// </summary>
    ShopArticle Describe(Ware ware, int place)
    {
        var (bought, first) = (Bought(ware), ware.Goods[0]);
        var article = new ShopArticle
        {
            article_id = ware.Id,
            name = ware.Name(player.Language) is { Length: > 0 } name
                ? name
                : LocalizationText.In(player.Language, () => first.Type.ToName(first.Id)),
            description = ware.Text.In(player.Language) is { Length: > 0 } text
                ? text
                : LocalizationText.In(player.Language, () => first.Type.ToDescription(first.Id)),
            resource_id = ware.Picture,
            priority = Wares.Length - place,
            reward_items = Array.ConvertAll(ware.Goods, goods => goods.ToRecord()),
            payment_items = [.. ware.PricesOf(bought + 1)
                .Select(price => new ShopPaymentItem { item_type = (int)price.Type, item_id = price.Id, quantity = (int)price.Quantity })],
            price_variation_group_id = ware.Steps is [] ? 0 : ware.Id,
            display_discount_rate = ware.Discount,
            open_vip_level = ware.Patron,
            advertisement_reward_id = !ware.IsForVideo ? 0
                : Tables.AdvertisementReward.First(row => row.AdvertisementRewardType == AdvertisementRewardType.shop_article_buy).Id,
        };
        // The switch serves only for its assignments. Ever and Term both report through the total
        // fields.
        _ = ware.Per switch
        {
            LimitPeriod.Day => (article.daily_purchased_quantity, article.daily_max_quantity) = (bought, ware.Limit),
            LimitPeriod.Week => (article.weekly_purchased_quantity, article.weekly_max_quantity) = (bought, ware.Limit),
            LimitPeriod.Month => (article.monthly_purchased_quantity, article.monthly_max_quantity) = (bought, ware.Limit),
            _ => (article.total_purchased_quantity, article.total_max_quantity) = (bought, ware.Limit),
        };
        // The client finds the present step by the total, whatever the period is in which the prices rise.
        if (ware.Steps is not [])
            article.total_purchased_quantity = bought;
        return article;
    }
}

/// <summary>
/// As a struct it defaults to (0, 0), which is what a stall not yet refreshed today reads.
/// </summary>
public readonly record struct Refreshes(int Free, int Paid);

/// <summary>How often a ware was bought in the period that begins or ends on that day.</summary>
public sealed record WareCount(DateOnly Period, int Times);

public sealed partial class Today
{
    /// <summary>By stall.</summary>
    public Dictionary<int, Refreshes> Refreshes { get; init; } = [];
}

public sealed partial class Player
{
    public Dictionary<int, WareCount> WaresBought { get; init; } = [];
}

/*
 * Describes what is sold for real money: packs, read once from a sheet, and Tour Books, built from
 * the campaign schedule when asked for. Named turns an id back into a product, on which both the
 * checks and the later crediting rely. Monthly counts and the extra for a month's first purchase
 * are worked out from the player's orders.
 */
namespace Korvane.Services;

/// <summary>Something that is sold for real money.</summary>
/// <param name="Price">In yen.</param>
sealed record Product(string Id, Words Name, int Price, int PatronPoints)
{
    public const string Currency = "JPY";

    const int TourBookPrice = 980, TourBookPoints = 49;

    public static IReadOnlyList<Product> Packs { get; } = [.. Sheets.Read("Products").Select(Read)];

    public static IEnumerable<Product> All => Packs.Concat(Tables.CampaignMissionSchedule.Select(row => TourBook(row.Id)));

    public int MenuId { get; init; }
    public int Picture { get; init; }
    public bool IsAmber { get; init; }
    public int Paid { get; init; }

    /// <summary>More of the currency, with the first purchase of a month.</summary>
    public int Extra { get; init; }

    public Goods[] Parcels { get; init; } = [];
    public int MonthlyLimit { get; init; }

    /// <summary>The campaign whose Tour Book it is; else 0.</summary>
    public int TourBookId { get; init; }

    public static Product Named(string id) =>
        All.FirstOrDefault(product => product.Id == id) ?? throw new Refusal("Korvane.RealMoneyShop.ArticleOutOfPeriodError");

    /// <summary>
    /// Campaign 7 gives "korvane.tour_book.7". Orders store this id and Named looks it up again, so
    /// a change of its form would cut off the orders already placed.
    /// </summary>
    public static Product TourBook(int campaignId) =>
        new($"korvane.tour_book.{campaignId}", new("Tour Book", "巡業手帳"), TourBookPrice, TourBookPoints) { TourBookId = campaignId };

    /// <summary>
    /// Goes by the month of payment and counts orders whether or not they are credited yet.
    /// </summary>
    public int BoughtThisMonth(Call call) =>
        call.Player.Orders.Count(order => order.ProductId == Id && order.PaidAt.MonthStart == call.Now.MonthStart);

    /// <summary>
    /// Must be asked before the new order joins Player.Orders, or the count is 1 and the extra is
    /// lost; Order.Place therefore works out the coins first.
    /// </summary>
    public Goods[] ExtraFor(Call call) =>
        Extra > 0 && BoughtThisMonth(call) == 0 ? [new(IsAmber ? ItemType.common_oshi : ItemType.common_hime, 0, Extra)] : [];

    /// <summary>What goes straight into the purse.</summary>
    public Goods[] CoinsFor(Call call) => Array.FindAll<Goods>(
        [
            new(IsAmber ? ItemType.paid_oshi : ItemType.paid_hime, 0, Paid),
            .. ExtraFor(call),
            new(ItemType.vip_point, 0, PatronPoints),
        ],
        goods => goods.Quantity > 0);

    static Product Read(Sheet.Line line) => new(line["Id"], line.Words("Name"), line.Whole("Price"), line.Whole("Points"))
    {
        MenuId = line.Whole("Menu"),
        Picture = line.Whole("Picture"),
        IsAmber = line["Currency"] == nameof(ItemType.oshi),
        Paid = line.Whole("Paid"),
        Extra = line.Whole("Extra"),
        Parcels = line.Goods(),
        MonthlyLimit = line.Whole("Limit"),
    };
}

/*
 * Lists the packs sold for real money and answers, before a payment, whether the player may buy a
 * product. StoreList groups packs by menu; the check handlers find the product and end in one
 * shared Check, which refuses it or reports the age limit. What was bought and spent is read from
 * call.Player.Orders, which Order.Place fills.
 */
namespace Korvane.Services;

/// <summary>What the two shops for real money offer, and whether the player may buy it.</summary>
static class MoneyShopHandlers
{
    const int FirstMenuPicture = 20;

    /// <summary>
    /// Youngest group first, as Check takes the first row that fits: with the rows swapped, a
    /// player of 15 would get 20,000 instead of 5,000.
    /// </summary>
    static readonly (int BelowAge, int Yen)[] MonthlyLimits = [(16, 5_000), (18, 20_000)];

    /// <summary>
    /// The place in this array, counted from 1, is the menu's id, to which Product.MenuId refers; a
    /// menu put in the middle would shift the packs of those after it.
    /// </summary>
    static readonly (Words Name, Words Note)[] Menus =
    [
        (new("Sea Glass", "シーグラス"), new("Paid Sea Glass is spent last. It never expires.", "有償のシーグラスは、さいごに使われます。期限はありません。")),
        (new("Amber", "こはく"), new("Amber lights lamps and pays at the Transfer Fair.", "こはくは、灯入れと移籍市で使えます。")),
        (new("Bundles", "つめ合わせ"), new("The goods that come with them go to your Parcels.", "いっしょにつく品は、届け物に入ります。")),
    ];

    public static ChargeProductsResponse Products(ChargeProductsRequest request, Call call) =>
        new() { product_ids = [.. Product.All.Select(product => product.Id)] };

    /// <summary>
    /// The request is not read, so CardList can pass an empty one. A pack whose MenuId is not 1 to
    /// 3 shows in no menu.
    /// </summary>
    public static StoreShopListResponse StoreList(StoreShopListRequest request, Call call) => new()
    {
        purchase_limit_reset_at = call.Now.MonthStart.AddMonths(1).ToISOString(),
        menus = [.. Menus.Select((menu, index) => new StoreShopMenu
        {
            menu_id = index + 1,
            name = menu.Name.In(call.Player.Language),
            catch_copy = menu.Note.In(call.Player.Language),
            resource_id = $"{FirstMenuPicture + index + 1}",
            articles = [.. Product.Packs.Where(pack => pack.MenuId == index + 1 && !IsSoldOut(pack, call))
                .Select(pack => Describe(pack, call))],
        })],
    };

    /// <summary>The same goods as in the store, in records of their own.</summary>
    public static CreditCardShopListResponse CardList(CreditCardShopListRequest request, Call call) =>
        RecordJson.Inert.Read<CreditCardShopListResponse>(RecordJson.Inert.WriteBytes(StoreList(new(), call)));

    public static StoreShopCheckResponse StoreCheck(StoreShopCheckRequest request, Call call) =>
        new()
        {
            product_id = request.product_id,
            charge_limit = Check(Product.Named(request.product_id), request.currency, request.price, call)
        };

    public static CreditCardShopCheckResponse CardCheck(CreditCardShopCheckRequest request, Call call) =>
        new() { product_id = request.product_id, charge_limit = Check(Product.Named(request.product_id), call) };

    public static MissionPassCheckResponse TourBookCheck(MissionPassCheckRequest request, Call call)
    {
        var product = Product.TourBook(request.pass_id);
        return new() { product_id = product.Id, charge_limit = Check(product, request.currency, request.price, call) };
    }

    /// <summary>Refuses what cannot be sold; the answer says what the player's age allows.</summary>
    public static BankChargeLimit Check(Product product, Call call)
    {
        if (product.TourBookId != 0 && TourBookHandlers.Find(product.TourBookId, call).Deeds.TourBook.IsBought)
            throw new Refusal("Korvane.Charge.PurchaseCountExceededError");
        if (IsSoldOut(product, call))
            throw new Refusal("Korvane.RealMoneyShop.OutOfMonthlyLimitError");

        // Without a birthdate no limit can be chosen, so the purchase is refused and not taken as
        // unlimited.
        var born = call.Player.Birthdate ?? throw new Refusal("Korvane.Coin.BirthdateDoesNotRegisterError");
        // A player of 17 passes over the first row and gets 20,000. From the 18th birthday no row
        // fits, Array.Find returns the default tuple, and its Yen of 0 stands for no limit.
        var limit = Array.Find(MonthlyLimits, limit => call.Now.GameDate < born.AddYears(limit.BelowAge)).Yen;
        var spent = call.Player.Orders.Where(order => order.PaidAt >= call.Now.MonthStart).Sum(order => order.Price);
        // Just meeting the limit is allowed: at 5,000, a price of 980 passes after 4,020 spent and
        // fails after 4,021. Going over is reported in is_chargeable, not thrown.
        return new()
        {
            has_charge_limit = limit > 0, charge_limit = limit, monthly_total_amount = spent,
            is_chargeable = limit == 0 || spent + product.Price <= limit,
        };
    }

    /// <summary>
    /// Compares what the client sent with the product as it stands now, before the other checks
    /// run. Prices are whole yen, so the double can be compared exactly.
    /// </summary>
    static BankChargeLimit Check(Product product, string currency, double price, Call call) =>
        currency == Product.Currency && price == product.Price
            ? Check(product, call) : throw new Refusal("Korvane.Coin.ProductPriceChangeError");

    static bool IsSoldOut(Product product, Call call) => product.MonthlyLimit > 0 && product.BoughtThisMonth(call) >= product.MonthlyLimit;

    /// <summary>
    /// A remaining_purchase_count of 0 means no limit here, because StoreList has already dropped
    /// the sold-out packs.
    /// </summary>
    static StoreShopArticle Describe(Product pack, Call call) => new()
    {
        product = new()
        {
            product_id = pack.Id,
            name = pack.Name.In(call.Player.Language),
            item_type = (int)(pack.IsAmber ? ItemType.oshi : ItemType.hime),
            paid_quantity = pack.Paid,
            vip_point = pack.PatronPoints,
            price = pack.Price,
        },
        bonus_item_entities = [.. pack.ExtraFor(call).Concat(pack.Parcels).Select(goods => goods.ToRecord())],
        remaining_purchase_count = pack.MonthlyLimit == 0 ? 0 : pack.MonthlyLimit - pack.BoughtThisMonth(call),
        resource_id = $"{pack.Picture}",
        start_at = call.Now.MonthStart.ToISOString(),
        end_at = pack.MonthlyLimit == 0 ? "" : call.Now.EndOfMonth.ToISOString(),
    };
}

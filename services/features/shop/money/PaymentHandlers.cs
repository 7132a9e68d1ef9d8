using Korvane.Network.Apis.Pas;
using Pellox.Outside;

namespace Korvane.Services;

/// <summary>
/// The payment service. All that an order brings is credited in the one call that fulfils it, so that it is given exactly once wherever
/// the client is stopped; the request for its bonus only reports it.
/// </summary>
static class PaymentHandlers
{
    const int TourBookRefund = 750;

    static readonly Words Thanks = new("With your purchase", "ご購入の品です");

    /// <summary>In the order of the wire's coin types and, within each, its categories.</summary>
    static readonly ItemType[] Purses =
        [ItemType.paid_oshi, ItemType.free_oshi, ItemType.common_oshi, ItemType.paid_hime, ItemType.free_hime, ItemType.common_hime];

    public static GooglePlayFulfillResponse FulfilFromStore(GooglePlayFulfillRequest request, Call call)
    {
        var (credited, repeated) = Fulfil(request.receipts.Select(receipt => OrderOf(receipt, call)), call);
        return new() { succeeded_orders = credited, duplicated_orders = repeated, current_coins = Balances(call) };
    }

    public static CreditCardFulfillResponse FulfilByCard(CreditCardFulfillRequest request, Call call)
    {
        var orders = request.receipts.Select(receipt => call.Player.Orders.Find(order => order.IsByCard && order.Id == receipt.order_id)
            ?? throw Refusal.Outdated("No such order was paid by card."));
        var (credited, repeated) = Fulfil(orders, call);
        return new() { succeeded_orders = credited, duplicated_orders = repeated, current_coins = Balances(call) };
    }

    public static ChargeProductBonusResponse Report(ChargeProductBonusRequest request, Call call)
    {
        var order = call.Player.Orders.Find(
            order => order.Id == request.order_id && order.ProductId == request.product_id && order.IsCredited)
            ?? throw Refusal.Impossible("No such order was fulfilled.");
        var product = Product.Named(order.ProductId);
        return new()
        {
            order_id = order.Id,
            product_name = product.Name.In(call.Player.Language),
            has_bonus_items = product.Parcels is not [],
            updated_items = [.. from goods in order.Coins let held = call.Player.Quantity(goods.Type)
                select new ItemUpdatedItem { type = (int)goods.Type, before_quantity = held - goods.Quantity, after_quantity = held }],
        };
    }

    // The money has been taken by now, so no limit is asked about again: only whether the receipt is the store's, and for this player.
    static Order OrderOf(GooglePlayFulfillRequest.Receipt receipt, Call call)
    {
        if (StoreOrder.Verify(receipt.signed_data, receipt.signature) is not { } sold || sold.AccountId != call.Player.Id)
            throw Refusal.Impossible("The receipt is not the store's, or not this player's.");
        return call.Player.Orders.Find(order => order.Id == sold.OrderId) ?? Order.Place(sold.OrderId, Product.Named(sold.ProductId), call);
    }

    static (OrderInfo[] Credited, OrderInfo[] Repeated) Fulfil(IEnumerable<Order> orders, Call call)
    {
        List<OrderInfo> credited = [], repeated = [];
        foreach (var order in orders)
        {
            var list = order.IsCredited ? repeated : credited;
            if (!order.IsCredited)
                Credit(order, call);
            list.Add(new() { order_id = order.Id, product_id = order.ProductId, additional_coins = Describe(order.Coins) });
        }
        return ([.. credited], [.. repeated]);
    }

    static void Credit(Order order, Call call)
    {
        var product = Product.Named(order.ProductId);
        if (product.TourBookId != 0)
        {
            // A book that has ended, or was paid for twice, is made good in Sea Glass.
            if (new Errands(call.Player, call.Now).Campaigns.FirstOrDefault(term => term.Id == product.TourBookId)?.Deeds.TourBook
                is { IsBought: false } book)
                book.IsBought = true;
            else
                order.Coins.Add(new(ItemType.paid_hime, 0, TourBookRefund));
        }
        call.Ledger.Give(order.Coins);
        Post.Send(call.Player, call.Now, Thanks, product.Parcels, PresentTabType.Important);
        order.IsCredited = true;
        order.AwaitsConsumption = order.IsByCard;
    }

    static CoinInfo[] Balances(Call call) => Describe(Purses.Select(purse => new Goods(purse, 0, call.Player.Quantity(purse))));

    static CoinInfo[] Describe(IEnumerable<Goods> coins) => [.. from goods in coins
        let purse = Array.IndexOf(Purses, goods.Type)
        where purse >= 0
        select new CoinInfo { coin_type = purse / 3, category = purse % 3, quantity = (int)goods.Quantity }];
}

/// <summary>A purchase that has been paid for.</summary>
public sealed class Order
{
    public string Id { get; init; } = "";
    public string ProductId { get; init; } = "";
    public int Price { get; init; }
    public DateTimeOffset PaidAt { get; init; }
    public bool IsByCard { get; init; }
    public List<Goods> Coins { get; init; } = [];
    public bool IsCredited { get; set; }

    /// <summary>Bought by card, and the game has not yet said that it knows of the credit.</summary>
    public bool AwaitsConsumption { get; set; }

    internal static Order Place(string id, Product product, Call call, bool isByCard = false)
    {
        var order = new Order
        {
            Id = id, ProductId = product.Id, Price = product.Price, PaidAt = call.Now, IsByCard = isByCard,
            Coins = [.. product.CoinsFor(call)],
        };
        call.Player.Orders.Add(order);
        return order;
    }
}

public sealed partial class Player
{
    public List<Order> Orders { get; init; } = [];
}

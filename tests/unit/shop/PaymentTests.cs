/*
 * Checks store purchases: receipts, age limits, prices, monthly limits and the bonus for buying
 * days. Check asks whether a product may be bought at a price, and Fulfil hands in signed orders
 * for credit. Check is refused until a birth date is registered, while Fulfil is granted without
 * one and without a Check before it.
 */
using Korvane.Network.Apis.Pas;
using Korvane.Services;
using Pellox.Outside;

namespace Korvane.Tests;

public sealed class PaymentTests : PlayerTest
{
    const string Pinch = "korvane.glass.1", Bundle = "korvane.bundle.1";

    [Fact]
    public void OnlyTheStoresOwnReceiptForThisPlayerIsCreditedAndOnlyOnce()
    {
        SignIn(Preset.New);
        var order = new StoreOrder("order-1", Pinch, PlayerEntity.PlayerId, default).Sign();
        var foreign = new StoreOrder("order-2", Pinch, "somebody", default).Sign();
        // The data changes but the signature stays, so the two no longer belong together.
        Assert.Equal(ErrorCodes.Impossible, Refused(Fulfil(order with { SignedData = order.SignedData.Replace("glass.1", "glass.6") })));
        Assert.Equal(ErrorCodes.Impossible, Refused(Fulfil(foreign)));
        Assert.Equal(ErrorCodes.Outdated, Refused(new CreditCardFulfillRequest { receipts = [new() { order_id = "order-1" }] }));
        // The bonus is refused as long as its order has not been credited; the same claim is
        // granted further down.
        Assert.Equal(ErrorCodes.Impossible, Refused(new ChargeProductBonusRequest { order_id = "order-1", product_id = Pinch }));

        // The same order twice in one request: one copy is credited, the other is reported as a
        // duplicate, and the request as a whole is granted.
        var answer = Ask(Fulfil(order, order));
        Assert.Equal((1, 1), (answer.succeeded_orders.Length, answer.duplicated_orders.Length));
        for (var time = 0; time < 2; time++)
            Ask(new ChargeProductBonusRequest { order_id = "order-1", product_id = Pinch });
        Assert.Equal(120, ItemType.paid_hime.ToPossession());
        AssertBothSidesAgree();
    }

    [Theory]
    [InlineData(2012, 5000, true, true)]
    [InlineData(2012, 10000, true, false)]
    [InlineData(2008, 10000, true, true)]
    [InlineData(2007, 10000, false, true)]
    public void AgeSetsTheLimit(int born, int price, bool hasLimit, bool isChargeable)
    {
        SignIn(Preset.New);
        // The second registration is granted but must not take effect: with 1990, the rows for
        // 2012 and 2008 would show no limit.
        foreach (var year in (int[])[born, 1990])
            Ask(new BirthdateRegisterRequest { year = year, month = 1, day = 1 });
        var limit = Ask(Check(price == 5000 ? "korvane.glass.5" : "korvane.glass.6", price)).charge_limit;
        Assert.Equal((hasLimit, isChargeable), (limit.has_charge_limit, limit.is_chargeable));
    }

    [Fact]
    public void TheCheckKnowsPricesAndMonthlyLimits()
    {
        SignIn(Preset.New);
        Assert.Equal("Korvane.Coin.BirthdateDoesNotRegisterError", Refused(Check(Bundle, 650)));
        Ask(new BirthdateRegisterRequest { year = 1990, month = 1, day = 1 });
        Assert.Equal("Korvane.Coin.ProductPriceChangeError", Refused(Check(Bundle, 1)));
        Ask(Fulfil(new StoreOrder("order-1", Bundle, PlayerEntity.PlayerId, default).Sign()));
        Assert.Equal("Korvane.RealMoneyShop.OutOfMonthlyLimitError", Refused(Check(Bundle, 650)));
    }

    [Fact]
    public void TheBuyersBonusMovesOnWithEachBuyingDayAndIsOverAfterTheLast()
    {
        SignIn(Preset.Mid);
        for (var day = 1; day <= 5; day++)
        {
            Assert.Equal(day, Step());
            // Each day needs its own order id, as an id already credited comes back as a
            // duplicate.
            Ask(Fulfil(new StoreOrder($"order-{day}", Pinch, PlayerEntity.PlayerId, default).Sign()));
            // Buying leaves the step where it is for the rest of the day; the next day moves it
            // on, and after the fifth it is 0.
            Assert.Equal(day, Step());
            Wait(TimeSpan.FromDays(1));
        }
        Assert.Equal(0, Step());

        int Step() => Ask(new DailyChargeBonusExTopRequest()).campaign.current_step_day;
    }

    static StoreShopCheckRequest Check(string productId, int price) => new() { product_id = productId, currency = "JPY", price = price };

    static GooglePlayFulfillRequest Fulfil(params PurchaseData[] orders) => new()
    {
        receipts = [.. orders.Select(
            order => new GooglePlayFulfillRequest.Receipt { signed_data = order.SignedData, signature = order.Signature })],
    };
}

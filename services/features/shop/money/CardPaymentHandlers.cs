/*
 * Carries a card purchase from the game to a payment page and back. Start and Settings open a page
 * through OpenPage, which stores it on the player and returns its token. Page then answers for
 * that token, and on Pay it places the order and builds the address to return to. Unfulfilled
 * lists card orders that are not credited or still await consumption, and Consume clears that last
 * mark.
 */
using System.Security.Cryptography;
using Korvane.Network.Apis.Pas;
using Pellox.Outside;

namespace Korvane.Services;

/// <summary>Paying by card: the tokens for the payment page, the page itself, and what was bought on it.</summary>
static class CardPaymentHandlers
{
    const string StorePlatform = "direct";

    static readonly TimeSpan PageLife = TimeSpan.FromMinutes(30);

    /// <summary>
    /// The product is checked before a page is opened, so a refused purchase leaves the player's
    /// present page as it was.
    /// </summary>
    public static CreditCardPurchaseStartResponse Start(CreditCardPurchaseStartRequest request, Call call) =>
        MoneyShopHandlers.Check(Product.Named(request.product_id), call).is_chargeable
            ? new() { purchase_token = OpenPage(request.product_id, request.on_success_callback, request.on_failure_callback, call) }
            : throw new Refusal("Korvane.RealMoneyShop.OutOfMonthlyLimitError");

    /// <summary>
    /// An empty product id marks the page as the one for settings, which Page answers without a
    /// product or price.
    /// </summary>
    public static CreditCardSettingTokenResponse Settings(CreditCardSettingTokenRequest request, Call call) =>
        new() { purchase_token = OpenPage("", "", "", call) };

    /// <summary>A token is good for one answer.</summary>
    public static CardPageResponse Page(CardPageRequest request, Call call)
    {
        // A player has one page at a time, so opening another makes the earlier token fail here,
        // just as a used token or one older than 30 minutes does.
        if (call.Player.CardPage is not { } page || page.Token != request.purchase_token || call.Now > page.OpenedAt + PageLife)
            throw new Refusal(ErrorCodes.Expired, "The page has expired.");
        if (page.ProductId is "")
            return new();

        var product = Product.Named(page.ProductId);
        var response = new CardPageResponse { product_name = product.Name.In(call.Player.Language), price = product.Price };
        // Looking does not use up the token, so the page can be loaded again before the player
        // answers.
        if (request.action == CardPageAction.Look)
            return response;

        // Cleared before the order is placed, so that sending Pay a second time is refused above
        // and cannot place another order.
        call.Player.CardPage = null;
        // Pay places the order while its address is being built; the other actions place none and
        // return to the failure address with a reason.
        response.redirect_url = request.action switch
        {
            CardPageAction.Pay => $"{page.OnSuccess}?order_id={Order.Place(NewOrderId(call), product, call, isByCard: true).Id}",
            CardPageAction.Cancel => $"{page.OnFailure}?reason_code={CardPageResponse.CancelReason}",
            _ => $"{page.OnFailure}?reason_code={CardPageResponse.ErrorReason}",
        };
        return response;
    }

    /// <summary>
    /// The id is only the pack's position counted from 1; purchases go by product_id.
    /// </summary>
    public static CreditCardProductsResponse Products(CreditCardProductsRequest request, Call call) => new()
    {
        products = [.. Product.Packs.Select((pack, index) => new CreditCardProductsResponse.CreditCardProductInfo
        {
            id = index + 1, product_id = pack.Id, name = pack.Name.In(call.Player.Language), price = pack.Price,
            currency = Product.Currency, store_platform = StorePlatform,
        })],
    };

    /// <summary>The orders that were paid on the page and never came to their end in the game.</summary>
    public static CreditCardTransactionsResponse Unfulfilled(CreditCardTransactionsRequest request, Call call) => new()
    {
        transactions = [.. call.Player.Orders.Where(order => order.IsByCard && (!order.IsCredited || order.AwaitsConsumption))
            .Select(order => new CreditCardTransactionsResponse.Transaction { order_id = order.Id })],
    };

    public static CreditCardConsumeResponse Consume(CreditCardConsumeRequest request, Call call)
    {
        // An order must be credited before it can be consumed. Consuming it twice is no error,
        // since the order is still found and the mark is simply cleared again.
        if (call.Player.Orders.Find(order => order.IsByCard && order.IsCredited && order.Id == request.order_id) is not { } order)
            throw Refusal.Impossible("No such order was fulfilled.");
        order.AwaitsConsumption = false;
        return new();
    }

    /// <summary>
    /// Runs backwards through the player's orders. The price is the one kept in the order, but the
    /// name is looked up by product, so each product ever sold by card must stay known to
    /// Product.Named.
    /// </summary>
    public static CreditCardShopHistoryResponse History(CreditCardShopHistoryRequest request, Call call) => new()
    {
        histories = [.. call.Player.Orders.Where(order => order.IsByCard).Reverse().Select(order => new CreditCardShopHistory
        {
            order_id = order.Id, price = order.Price, inserted_at = order.PaidAt.ToISOString(),
            name = Product.Named(order.ProductId).Name.In(call.Player.Language),
        })],
    };

    /// <summary>
    /// Replaces any page that was still open, then returns the token of the new one.
    /// </summary>
    static string OpenPage(string productId, string onSuccess, string onFailure, Call call) =>
        (call.Player.CardPage = new(RandomNumberGenerator.GetHexString(32), productId, onSuccess, onFailure, call.Now)).Token;

    /// <summary>
    /// Year and two-digit month, then a number from the game's own counter padded to six digits: 42
    /// becomes 000042. Larger numbers simply grow longer.
    /// </summary>
    static string NewOrderId(Call call) => $"CC-{call.Now.Year}{call.Now.Month:00}-{call.Game.NextId():000000}";
}

/// <param name="ProductId">Empty for the page of the card's settings.</param>
public sealed record CardPage(string Token, string ProductId, string OnSuccess, string OnFailure, DateTimeOffset OpenedAt);

public sealed partial class Player
{
    /// <summary>
    /// Null when no page is open or the last one has been answered.
    /// </summary>
    public CardPage? CardPage { get; set; }
}

/*
 * Open first sends a Look request to learn what the token is for, then shows the settings window
 * or the payment window. The player's answer goes back as a second request, and the link in its
 * response is raised through DesktopLinks, as if the player had opened it.
 */
using System.Web;

namespace Pellox.Outside;

/// <summary>Shows the card page in a window, since no browser could hand its link back to a program that is not installed.</summary>
public sealed class DesktopCardPages : ICardPageService
{
    const string BrokenLink = $"{Environment.CreditCardFailureRedirectUrl}?reason_code=";

    public void Open(Uri page)
    {
        var token = HttpUtility.ParseQueryString(page.Query)["purchase_token"] ?? "";
        Send(token, CardPageAction.Look, order =>
        {
            if (order.product_name is "")
                CounterWindow.Open("CardSettingsWindow", LocalizationText.Get("counter.card.number"), "", _ => { });
            else
                CounterWindow.Open(
                    "CardWindow", order.product_name, LocalizationText.Format("PriceFormat", order.price), answer => Submit(token, answer));
        });
    }

    static void Submit(string token, CounterAnswer answer)
    {
        // Silence pays like Agree but returns the broken link, which rehearses a payment that
        // succeeded while the game hears of a failure.
        var action = answer switch
        {
            CounterAnswer.Agree or CounterAnswer.Silence => CardPageAction.Pay,
            CounterAnswer.Cancel => CardPageAction.Cancel,
            _ => CardPageAction.Decline,
        };
        Send(token, action, page => Redirect(answer == CounterAnswer.Silence ? BrokenLink : page.redirect_url));
    }

    /// <summary>
    /// A request that is given up also ends in a link, so the game still gets an answer.
    /// </summary>
    static void Send(string token, CardPageAction action, Action<CardPageResponse> onResponse) =>
        new CardPageRequest { purchase_token = token, action = action }.ToTask()
            .OnResponse(onResponse, onGivenUp: () => Redirect(BrokenLink)).AddToTaskQueue();

    static void Redirect(string url) => (OutsideServices.Links as DesktopLinks)?.Open(url);
}

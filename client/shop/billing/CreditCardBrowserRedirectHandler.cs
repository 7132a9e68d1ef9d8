/*
 * Turns the payment page's links into calls on PurchaseManager. The component listens from its
 * creation, outlives scene changes and stops listening when it is disposed of. OnDeepLinkActivated
 * tells failure from success by the link's host.
 */
using System.Web;
using Pellox.Outside;

namespace Korvane.Purchase;

/// <summary>The payment page has ended without a payment, for the service's reason.</summary>
public readonly record struct CreditCardFailureMessage(string? ReasonCode);

/// <summary>Hears the links with which the payment page sends the player back.</summary>
public sealed class CreditCardBrowserRedirectHandler : Component
{
    public static void OnDeepLinkActivated(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var link) || link.Scheme != Environment.CreditCardScheme)
            return;

        // Only scheme and host are logged, which keeps the order id in the query out of the log.
        Log.Info($"Redirect URL => {link.Scheme}://{link.Host}");
        var query = HttpUtility.ParseQueryString(link.Query);
        // A success link without an order id, or one that comes before there is a HomeEntity,
        // starts nothing here. ResumeCreditCard can pick up such a paid order later from the
        // server's list.
        if (link.Host == Environment.CreditCardFailureHost)
            PurchaseManager.FailCardPayment(query["reason_code"]);
        else if (link.Host == Environment.CreditCardSuccessHost && query["order_id"] is { Length: > 0 } orderId
            && EntityRepository.GetOrNull<HomeEntity>() is not null)
            PurchaseManager.FulfillmentForCreditCard([orderId]);
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        var links = OutsideServices.Links;
        links.Received += OnDeepLinkActivated;
        Disposable.Create(() => links.Received -= OnDeepLinkActivated).AddTo(this);
    }
}

/*
 * Shows the receipt for a card purchase from the properties its opener set. The layer reads them
 * in InitializeOnce and then opens the dialog, so they must be complete before the view is pushed;
 * a message or order number set later would not reach the texts.
 */
namespace Korvane.Town.RealMoneyShop;

public sealed class CreditCardPurchasedProperties : Properties
{
    public CommonItemListContent[] PurchasedItems
    {
        // Without a stored list this gives an empty array, so the receipt gets a grid of zero
        // cells instead of failing on Length.
        get => Get<CommonItemListContent[]>("PurchasedItemsKey", []);
        set => Set("PurchasedItemsKey", value);
    }

    public string? Message { get => Get<string>("MessageKey"); set => Set("MessageKey", value); }
    public bool HasSendToPresentBox { get => Get<bool>("HasSendToPresentBoxKey"); set => Set("HasSendToPresentBoxKey", value); }
    public string OrderId { get => Get("OrderIdKey", ""); set => Set("OrderIdKey", value); }
}

/// <summary>The receipt for a purchase by card.</summary>
public sealed class TownCreditCardPurchasedLayer : ViewLayer<CreditCardPurchasedProperties>
{
    public const string ViewName = "TownCreditCardPurchased";

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Text messageText = null!;
    public Node goPresentBoxMessage = null!;
    public OrderNumber order = null!;

    protected override void InitializeOnce()
    {
        scroll.Fill<CommonItemListCell>(cell => cell.Setup(Properties.PurchasedItems[cell.Index]));
        scroll.Setup(Properties.PurchasedItems.Length);
        // The message has no fallback, unlike the items and the order number, so null can arrive
        // here.
        messageText.SetOrHide(Properties.Message);
        goPresentBoxMessage.SetActive(Properties.HasSendToPresentBox);
        order.Setup(Properties.OrderId);
        this.OpenUntilClosed(dialog);
    }
}

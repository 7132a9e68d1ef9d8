/*
 * Lists what was bought by card and lets the player copy an order number. The layer sends its
 * request on first appearing and opens the dialog only once the answer has filled the grid or
 * shown the empty marker. Each cell takes its entry from that answer by index and passes the
 * order's id to an OrderNumber, which the receipt for a card purchase uses too.
 */
namespace Korvane.Town.RealMoneyShop;

/// <summary>What was bought by card.</summary>
public sealed class TownCreditCardHistoryLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Node emptyMarker = null!;

    protected override void OnLayerAppearOnce() => this.SendFirst(new CreditCardShopHistoryRequest(), answer =>
    {
        emptyMarker.SetActive(answer.histories is []);
        // The filler keeps the answer alive for as long as the grid uses it, so the layer needs no
        // field for the histories.
        scroll.Fill<CreditCardHistoryCell>(cell => cell.Setup(answer.histories[cell.Index]));
        scroll.Setup(answer.histories.Length);
        this.OpenUntilClosed(dialog);
    });
}

public sealed class CreditCardHistoryCell : InfiniteGridCell
{
    public Text orderDateText = null!;
    public Text productNameText = null!;
    public Text priceText = null!;
    public OrderNumber order = null!;

    public void Setup(CreditCardShopHistory history)
    {
        orderDateText.Format(history.InsertedAt);
        productNameText.Set(history.Name);
        priceText.Format(history.price);
        order.Setup(history.order_id);
    }
}

/// <summary>An order's number, and the button that copies it.</summary>
public sealed class OrderNumber : Component
{
    public Text orderText = null!;
    public CommonPushButton copyButton = null!;

    public void Setup(string orderId) => orderText.Value = orderId;

    protected override void OnCreated() => copyButton.OnClickUp.AddListener(() =>
    {
        // Copies the text on show, so Setup has nothing else to remember.
        Device.Current.Clipboard = orderText.Value;
        this.ShowLocalizedToast("CopiedOrderNumber");
    });
}

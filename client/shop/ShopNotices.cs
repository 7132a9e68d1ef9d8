/*
 * Gathers the notices and wallet bar messages that shop screens share. Of builds a notice without
 * showing it, so PushNotes can adjust it before pushing. The wallet bar is asked for through
 * ActiveWalletBar messages on the default broker, and the class keeps no state of its own.
 */
namespace Korvane.Common.Shop;

/// <summary>What the shops' screens tell and show in the same way.</summary>
public static class ShopNotices
{
    public static CommonDialogProperties Of(string titleKey, string message, string icon = "purse") =>
        Questions.Notice(titleKey, message, icon);

    public static void Push(string titleKey, string message) => Of(titleKey, message).Push();

    /// <summary>The small print of a campaign or a pass.</summary>
    public static void PushNotes(string message)
    {
        var notes = Of("Notes", message, "scroll");
        // Set before Push, so that the dialog opens with its text already aligned.
        notes.MessageAlignment = TextAnchor.MiddleLeft;
        notes.Push();
    }

    public static void PushPoints(ConsumptionPointEntity points) =>
        ViewDirector.Current.Push("CommonUsagePointConfirm", new UsagePointConfirmProperties
        {
            HimeUsageCount = points.hime_quantity, HimeUsagePoint = points.hime_consumption_point,
            OshiUsageCount = points.oshi_quantity, OshiUsagePoint = points.oshi_consumption_point,
        });

    /// <summary>
    /// The items are spread into a new collection here, so a lazy query runs before the message
    /// goes out and not in its listeners.
    /// </summary>
    public static void ShowWalletBar(IEnumerable<WalletItem> items, bool canCharge = true, bool hasSellersNotice = false) =>
        Broker.Default.Publish(new ActiveWalletBar(true, [.. items], canCharge, hasSellersNotice));

    public static void HideWalletBar() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
}

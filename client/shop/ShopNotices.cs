namespace Korvane.Common.Shop;

/// <summary>What the shops' screens tell and show in the same way.</summary>
public static class ShopNotices
{
    /// <summary>For the generic dialog, with one answer.</summary>
    public static CommonDialogProperties Of(string titleKey, string message, string icon = "purse") => new()
    {
        Title = LocalizationText.Get(titleKey), Message = message, BackButton = LocalizationText.Get("dialog_button_close"), Icon = icon,
    };

    public static void Push(string titleKey, string message) => Push(Of(titleKey, message));

    public static void Push(CommonDialogProperties notice) => ComponentLocator.Get<ViewDirector>().Push("CommonDialog", notice);

    /// <summary>The small print of a campaign.</summary>
    public static void PushNotes(string messageKey)
    {
        var notes = Of("Notes", LocalizationText.Get(messageKey), "scroll");
        notes.MessageAlignment = TextAnchor.MiddleLeft;
        Push(notes);
    }

    public static void PushPoints(ConsumptionPointEntity points) =>
        ComponentLocator.Get<ViewDirector>().Push("CommonUsagePointConfirm", new UsagePointConfirmProperties
        {
            HimeUsageCount = points.hime_quantity, HimeUsagePoint = points.hime_consumption_point,
            OshiUsageCount = points.oshi_quantity, OshiUsagePoint = points.oshi_consumption_point,
        });

    public static void ShowWalletBar(IEnumerable<WalletItem> items, bool canCharge = true, bool hasSellersNotice = false) =>
        Broker.Default.Publish(new ActiveWalletBar(true, [.. items], canCharge, hasSellersNotice));

    public static void HideWalletBar() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
}

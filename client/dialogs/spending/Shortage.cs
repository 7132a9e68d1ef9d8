namespace Korvane.Common;

/// <summary>What a screen asks before it spends.</summary>
public static class Shortage
{
    public const string ViewName = "CommonShortageDialog";

    /// <summary>How much the player lacks to pay that price; 0 if nothing.</summary>
    public static long ToShortage(this ItemType itemType, long price, int itemId = 0) => Math.Max(0, price - itemType.ToPossession(itemId));

    /// <summary>If not, the player has been told what is missing: by the shortage sheet if it can be bought, or else by a toast.</summary>
    public static bool CanAfford(this Component caller, ItemType itemType, long price, int itemId = 0)
    {
        var missing = itemType.ToShortage(price, itemId);
        if (missing == 0)
            return true;
        if (itemType.IsOshiOrHime())
        {
            ViewDirector.Current
                .Push(ViewName, new CommonShortageDialogProperties { ItemType = itemType, ShortageCount = missing });
        }
        else
            caller.ShowLocalizationFormatToast("spend.short", itemType.ToName(itemId), missing);
        return false;
    }
}

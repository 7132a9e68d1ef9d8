/*
 * Runs the common part of a box sheet: Open wires the button, Refresh fills summary, slider and
 * button from the number owned, and OpenBoxes sends the request and passes the response to
 * ShowContents. A subclass supplies OnClickOpen and can replace the box, the limit or the texts.
 * The sheet closes itself on resume only when something was opened here and nothing is left.
 */
using Korvane.Common;
using Korvane.Common.Equipment;
using Korvane.Common.Item;

namespace Korvane.Town.Inventory;

/// <summary>What the sheets of all boxes share: the box, a count, what was inside, and closing when nothing is left to open.</summary>
public abstract class TreasureBoxLayer<T> : ItemSheetLayer<T> where T : SelectItemProperties, new()
{
    protected const int OpenBoxMax = CommonItemDialogSliderLayer.OpenBoxMax;

    public ItemSummary summary = null!;
    public AmountSlider amount = null!;

    /// <summary>
    /// Set once a result is shown and not cleared again. Without it, a sheet entered with no boxes
    /// at all would close on the first resume.
    /// </summary>
    bool hasOpened;

    protected override WalletItem[]? Wallet => null;
    protected virtual int BoxId => Properties.SelectItemId;
    /// <summary>
    /// A long, which OpenMax caps at OpenBoxMax before it casts to int, so a very large stock
    /// cannot overflow.
    /// </summary>
    protected long BoxCount => ItemType.consumable_item.ToPossession(BoxId);

    /// <summary>How many the player could open at once.</summary>
    protected virtual int OpenMax => (int)Math.Min(BoxCount, OpenBoxMax);

    protected override void Open()
    {
        this.PauseUnitEntrance();
        dialog.OnAnswer(ButtonType.Normal1, OnClickOpen);
        Refresh();
        base.Open();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (hasOpened && OpenMax == 0)
            dialog.Close();
        else
            Refresh();
    }

    protected abstract void OnClickOpen();

    protected virtual void Refresh()
    {
        summary.Setup(ItemType.consumable_item, BoxId);
        amount.Setup(OpenMax, OpenMax, ShowCount);
        SetUsable(ButtonType.Normal1, OpenMax > 0);
    }

    protected virtual void ShowCount(int count) =>
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.NameText = LocalizationText.Format("boxes.open", count);

    protected void ShowContents(ItemUpdatedItem[] updatedItems, ItemConvertedItem[] convertedItems)
    {
        // Set before the get flow starts, so a resume that comes out of that flow already finds it
        // true.
        hasOpened = true;
        SeType.ResultTreasureBoxOpenGuildRaid.Play();
        ItemDialogUtility.StartGetFlow(updatedItems, "AcquiredItem", "ObtainedItemFormat",
            convertedItems, "CommonItemConvertDialog-Title", "CommonItemConvertDialog-Message");
    }

    protected void OpenBoxes(int quantity) => this.Send(new ItemOpenBoxRequest { item_id = BoxId, quantity = quantity },
        response => ShowContents(response.updated_items, response.converted_items));

    protected void TellMissing(int itemId) =>
        this.ShowLocalizationFormatToast("TownInventoryTreasureBoxDialogLayer-CantOpen", ItemType.consumable_item.ToName(itemId));
}

/*
 * Lists what the box holds while the sheet is prepared, then answers a click by opening the
 * slider's count of boxes, or by a toast naming the box when none can be opened.
 */
namespace Korvane.Town.Inventory;

/// <summary>A box that needs no key.</summary>
public sealed class TownInventoryUnlockTreasureBoxDialogLayer : TreasureBoxLayer<TownInventoryUnlockTreasureBoxDialogProperties>
{
    public TreasureBoxContents contents = null!;

    protected override bool Prepare()
    {
        contents.Setup(BoxId);
        return true;
    }

    protected override void OnClickOpen()
    {
        if (OpenMax > 0)
            OpenBoxes(amount.Value);
        else
            TellMissing(BoxId);
    }
}

/*
 * Opens boxes that each cost a fixed number of keys. Prepare finds the condition row by box or key
 * id, and the box id, limit, key display and request all rest on that row, so it must come first.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Inventory;

/// <summary>A box that needs keys. It opens for the box or for the key.</summary>
public sealed class TownInventoryTreasureBoxDialogLayer : TreasureBoxLayer<TownInventoryTreasureBoxDialogProperties>
{
    public TreasureBoxContents contents = null!;
    public StrengthenItem keys = null!;

    TreasureBoxConditionsData condition = null!;

    protected override int BoxId => condition.BoxItemId;
    /// <summary>
    /// Whole boxes only: 7 keys at 3 a box allow 2. Prepare accepts only a quantity above 0, so the
    /// division cannot fail.
    /// </summary>
    protected override int OpenMax => (int)Math.Min(base.OpenMax, KeyCount / condition.Quantity);

    long KeyCount => ItemType.consumable_item.ToPossession(condition.ItemId);

    protected override bool Prepare()
    {
        var id = Properties.SelectItemId;
        if (Array.Find(Tables.TreasureBoxConditions, row => row.BoxItemId == id || row.ItemId == id) is not { Quantity: > 0 } found)
            return DataFault.Report<bool>($"Item {id} is neither a locked box nor a key.");
        condition = found;
        contents.Setup(BoxId);
        return true;
    }

    protected override void ShowCount(int count)
    {
        base.ShowCount(count);
        keys.Setup(new() { type = (int)ItemType.consumable_item, id = condition.ItemId, quantity = count * condition.Quantity });
    }

    // This request counts the keys, not the boxes.
    protected override void OnClickOpen()
    {
        // Two boxes at 3 keys each send 6. If none can be opened, the key is named as missing when
        // there are boxes, otherwise the box.
        if (OpenMax > 0)
            OpenBoxes(amount.Value * condition.Quantity);
        else
            TellMissing(BoxCount > 0 ? condition.ItemId : BoxId);
    }
}

/*
 * Runs a sheet that gives up consumable items or equipment fragments for a fixed payment per
 * piece. The type of Properties decides which kind it is, and with it the owned type, the payment
 * table and the request. Prepare finds the payment and opens the trade, and each answer to
 * Exchange comes back through Refresh, which offers what is left or closes the dialog.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Inventory;

/// <summary>Gives up items or fragments for what is paid for them. It closes with the last one.</summary>
public sealed class TownInventoryExchangeItemDialogLayer : ItemSheetLayer<TownInventoryExchangeItemDialogProperties>
{
    const int SellMax = 100;

    public ItemTrade trade = null!;

    ItemThumbnailData proceeds = null!;

    bool IsFragment => Properties is TownInventoryExchangeFragmentDialogProperties;
    ItemType GivenType => IsFragment ? ItemType.equipment_fragment : ItemType.consumable_item;
    int Id => Properties.SelectItemId;

    protected override bool Prepare()
    {
        // Empty stock is refused here, because Refresh would answer it by closing a dialog that is
        // still being prepared.
        if (FindProceeds() is not { } found || GivenType.ToPossession(Id) <= 0)
            return false;
        proceeds = found;
        dialog.OnAnswer(ButtonType.Normal1, Exchange);
        Refresh();
        return true;
    }

    /// <summary>
    /// It is null if the row is missing or names no payment, and then Prepare returns false.
    /// </summary>
    ItemThumbnailData? FindProceeds() => IsFragment
        ? Tables.EquipmentFragment.FirstOrDefault(Id)?.ExchangeGroup is { } group ? new(group.ItemType, group.ItemId, group.Quantity) : null
        : Tables.ConsumableItem.FirstOrDefault(Id)?.RedeemItemData is { } row ? new(row.ItemType, row.ItemId, row.Quantity) : null;

    void Exchange()
    {
        if (IsFragment)
            this.Send(new EquipmentFragmentChangeRequest { equipment_fragment_id = Id, change_quantity = trade.Count }, _ => Refresh());
        else
            this.Send(new ItemDisposeRequest { item_id = Id, quantity = trade.Count }, _ => Refresh());
    }

    void Refresh()
    {
        // With 250 owned the limit is 100. Once those are gone, the next Refresh offers 100 again,
        // and then 50.
        if (GivenType.ToPossession(Id) is > 0 and var owned)
            trade.Setup(new(GivenType, Id, 1), proceeds, Math.Min(owned, SellMax));
        else
            dialog.Close();
    }
}

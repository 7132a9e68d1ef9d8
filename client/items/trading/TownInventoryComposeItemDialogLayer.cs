/*
 * Builds a sheet that turns several of one consumable item into one of another, with an optional
 * fee. Prepare looks up the recipe for the selected item and keeps its rows in source and fee,
 * which the other methods rely on. Refresh works out how many can be made and hands the trade
 * control a callback that keeps canPayFee up to date. Compose checks both conditions again before
 * it sends the request, and OnComposed either refreshes the sheet or closes it.
 */
using Korvane.Common.Equipment;
using Korvane.Common.Shop;

namespace Korvane.Town.Inventory;

/// <summary>Makes one item from several of another, perhaps for a fee. It closes when too few are left for one more.</summary>
public sealed class TownInventoryComposeItemDialogLayer : ItemSheetLayer<TownInventoryComposeItemDialogLayerProperties>
{
    const int CreateLimit = 200;

    public ItemTrade trade = null!;
    public Text confirmText = null!;
    public Price price = null!;

    ComposeItemData source = null!;
    ComposeItemData? fee;
    bool canPayFee = true;

    protected override WalletItem[] Wallet => fee is null ? [] : [new(fee.ItemType)];

    /// <summary>
    /// Integer division drops the remainder: 7 owned at 3 apiece allow 2. Prepare has already
    /// refused quantities of zero or less, so the divisor is positive.
    /// </summary>
    long SourceLimit => ItemType.consumable_item.ToPossession(source.ResourceItemId) / source.Quantity;

    protected override bool Prepare()
    {
        var id = Properties.SelectItemId;
        if (Tables.ComposeItem.RequiredWith(row => (row.ItemType, row.ResourceItemId), (ItemType.consumable_item, id)) is not { } found)
            return false;
        var recipe = Tables.ComposeItem.AllWith(row => row.TargetItemId, found.TargetItemId);
        (source, fee) = (found, Array.Find(recipe, row => row.ItemType != ItemType.consumable_item));
        // The recipe includes the found row itself, so its length must be 1 without a fee and 2
        // with one. A second consumable row is no fee and fails here too.
        if (recipe.Length != (fee is null ? 1 : 2) || recipe.Any(row => row.Quantity <= 0))
        {
            Log.Error($"The recipe of item {found.TargetItemId} must be one item and at most one fee.");
            return false;
        }

        price.Node.SetActive(fee is not null);
        confirmText.SetLocalizationKey(fee?.ItemType.IsHime() == true
            ? "TownInventoryComposeItemDialogLayer-UseHimeConfirm"
            : "TownInventoryComposeItemDialogLayer-Confirm");
        dialog.OnAnswer(ButtonType.Normal1, Compose);
        Refresh();
        return true;
    }

    // The purse's plus may have led to the shop.
    protected override void OnLayerResume() => Refresh();

    void Refresh()
    {
        // Without a fee this equals CreateLimit, so it never lowers the minimum below.
        var feeLimit = fee is null ? CreateLimit : fee.ItemType.ToPossession() / fee.Quantity;
        // The cast comes before the multiplication, since a fee of 20,000,000 for 200 items is
        // 4,000,000,000, more than an int holds.
        trade.Setup(
            new(ItemType.consumable_item, source.ResourceItemId, source.Quantity),
            new(ItemType.consumable_item, source.TargetItemId, 1),
            Math.Min(CreateLimit, Math.Min(SourceLimit, feeLimit)),
            count => canPayFee = fee is null || price.SetupCost((long)fee.Quantity * count, fee.ItemType));
        SetUsable(ButtonType.Normal1, trade.CanGive && canPayFee);
    }

    void Compose()
    {
        if (!trade.CanGive)
            this.ShowLocalizedToast("shop_exchange_payment_item_not_enough");
        else if (!canPayFee)
            this.ShowLocalizationFormatToast(fee!.ItemType.IsHime() ? "hime_shortage" : "NotEnoughMoney", fee.ItemType.ToName(0));
        else
            this.Send(new ItemComposeRequest { composing_item_id = source.TargetItemId, quantity = trade.Count }, _ => OnComposed());
    }

    void OnComposed()
    {
        SeType.CompositeEquipmentSet.Play();
        if (SourceLimit > 0)
            Refresh();
        else
            dialog.Close();
    }
}

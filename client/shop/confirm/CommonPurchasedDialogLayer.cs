/*
 * Lists purchased items in a dialog and, when they come down to one box the player holds, offers
 * to go on to the view that opens it. InitializeOnce picks the box, finds its view through
 * OpeningOf and wires the buttons. The answer only records the view's name in boxViewName; the
 * closed event then pushes that view or, without a name, leaves. When the pushed view returns,
 * OnLayerResumeFrom leaves as well, so both paths end in Leave.
 */
using Korvane.Town.Inventory;

namespace Korvane.Common.Shop;

/// <summary>Lists what was bought. A single box can be opened at once.</summary>
public sealed class CommonPurchasedDialogLayer : ViewLayer<CommonPurchasedDialogProperties>
{
    public const string ViewName = "CommonPurchasedDialog";

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Text messageText = null!;
    public Node goPresentBoxMessage = null!;
    public Node treasureBoxKeyRoot = null!;
    public Price keyPossession = null!;

    /// <summary>
    /// Null until the player chooses to open the box. Closing, appearing and resuming all read it
    /// to tell the two paths apart.
    /// </summary>
    string? boxViewName;

    protected override void InitializeOnce()
    {
        // A missing list is treated as an empty one.
        var rows = Properties.PurchasedItems ?? [];
        scroll.Fill<CommonItemListCell>(cell => cell.Setup(rows[cell.Index]));
        scroll.Setup(rows.Length);
        messageText.SetOrHide(Properties.Message);
        goPresentBoxMessage.SetActive(Properties.HasSendToPresentBox);
        var entrances = this.AllowUnitEntrance();

        // Whatever costs Sea Glass brings Patron Points besides.
        var box = Array.FindAll(rows, row => row.ItemType != ItemType.vip_point) is [{ ItemType: ItemType.consumable_item } only]
            && only.ItemType.ToPossession(only.Id) > 0
            ? MasterDataManager.Current.ConsumableItem.FirstOrDefault(only.Id)
            : null;
        var opening = OpeningOf(box);
        // With nothing to open, Back is the only button; otherwise null leaves the buttons to the
        // dialog.
        dialog.Open(new(Properties.Title, opening is null ? [new(ButtonType.Back)] : null));
        if (opening is not null)
            ShowKey(box!);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // Set before Close, because the closed handler decides by it.
            boxViewName = opening?.ViewName;
            dialog.Close();
        });
        dialog.OnClosed.AddListener(() =>
        {
            entrances?.Dispose();
            Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
            if (boxViewName is null)
                Leave();
            else
                ViewDirector.Push(boxViewName, opening?.Bag);
        });
    }

    protected override void OnLayerAppear()
    {
        if (boxViewName is null)
            Broker.Default.Publish(new ActiveWalletBar(Properties.WalletItems is not null, Properties.WalletItems, false));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (boxViewName is not null)
            Leave();
    }

    /// <summary>
    /// A box that needs a key but has no key row falls through to null, and so is listed like any
    /// ordinary item.
    /// </summary>
    static (string ViewName, Properties Bag)? OpeningOf(ConsumableItemData? box) => box?.DialogType switch
    {
        DialogType.box_need_key when KeyOf(box) is not null =>
            ("TownInventoryTreasureBoxDialog", new TownInventoryTreasureBoxDialogProperties { SelectItemId = box.Id }),
        DialogType.box_select =>
            ("TownInventorySetTreasureBoxDialog", new TownInventorySetTreasureBoxDialogProperties { SelectItemId = box.Id }),
        DialogType.box =>
            ("TownInventoryUnlockTreasureBoxDialog", new TownInventoryUnlockTreasureBoxDialogProperties { SelectItemId = box.Id }),
        _ => null,
    };

    static TreasureBoxConditionsData? KeyOf(ConsumableItemData box) =>
        MasterDataManager.Current.TreasureBoxConditions.FirstWith(row => row.BoxItemId, box.Id);

    void ShowKey(ConsumableItemData box)
    {
        // Boxes without a key condition keep the key area and the button as they are.
        if (KeyOf(box) is not { } key)
            return;
        var held = key.ItemType.ToPossession(key.ItemId);
        treasureBoxKeyRoot.SetActive(true);
        keyPossession.Setup(held, key.ItemType, key.ItemId);
        keyPossession.SetPriceColor(isShortage: held < 1);
        var open = dialog.GetCommonDialogButton(ButtonType.Normal1)!.Button;
        // One key is enough: with 0 held, the count is coloured as a shortage and the open button
        // is disabled.
        open.IsInteractable = held > 0;
        open.SetColor(held > 0);
    }

    void Leave()
    {
        // The view closes before the callback, so whatever the caller does next starts after this
        // dialog.
        CloseView();
        Properties.OnClosed?.Invoke();
    }
}

/*
 * Lets the player choose an amount of one consumable item and spends it in one request, either to
 * open boxes or to make equipment. Uses turns the possession into a number of uses, and Show
 * limits the slider by it, by the constants and, for equipment, by the free room. The main answer
 * asks Refusal, then picks the request by the item's effect; both callbacks show what has come and
 * call Refresh.
 */
namespace Korvane.Common.Item;

/// <summary>Opens several boxes, or makes several props of cloth, at once. It closes when too little is left for one more.</summary>
public sealed class CommonItemDialogSliderLayer : ViewLayer<CommonItemDialogSliderProperties>
{
    public const int MakeEquipmentMax = 10;
    public const int OpenBoxMax = 100;

    public CommonUniqueDialog dialog = null!;
    public ItemSummary summary = null!;
    public AmountSlider amount = null!;

    ConsumableItemData item = null!;

    bool IsItemToMakeEquipment => item.EffectType is ConsumableItemEffectType.make_ace_aura or ConsumableItemEffectType.make_legend_aura;
    /// <summary>
    /// The division drops the remainder: 25 held at an EffectValue of 10 make 2 uses. Math.Max
    /// keeps an EffectValue of 0 from dividing by zero. A box counts one for one.
    /// </summary>
    long Uses => ItemType.consumable_item.ToPossession(item.Id) / (IsItemToMakeEquipment ? Math.Max(1, item.EffectValue) : 1);

    /// <summary>
    /// A negative count becomes 0, which the comparison with 0 in Refusal relies on.
    /// </summary>
    static int FreeRoom => Math.Max(0, EntityRepository.Get<PlayerEquipmentEntity>().FreeInventoryCount);

    /// <summary>The key of the toast that says why it cannot be used now.</summary>
    string? Refusal => !summary.IsWithinPeriod ? "UseStartErrorMessage"
        : IsItemToMakeEquipment && FreeRoom == 0 ? "InventoryMaxMessage"
        : Uses < 1 ? "shop_exchange_payment_item_not_enough"
        : null;

    protected override void InitializeOnce()
    {
        item = MasterDataManager.Current.ConsumableItem.FirstOrDefaultWithErrorLog(Properties.ItemId)!;
        if (item is null)
        {
            CloseViewWhenOnTop();
            return;
        }
        dialog.OnAnswer(ButtonType.Normal1, OnClickUse);
        this.OpenUntilClosed(dialog);
        Show();
    }

    void Show()
    {
        summary.Setup(ItemType.consumable_item, item.Id);
        // With 25 uses and 4 free places the limit is 4; with 250 boxes it is 100. No uses left
        // still gives 1, and no free room gives 0 for equipment; Refusal stops the press in both
        // cases.
        var most = Math.Min(Math.Max(1, Uses), IsItemToMakeEquipment ? Math.Min(MakeEquipmentMax, FreeRoom) : OpenBoxMax);
        var use = dialog.GetCommonDialogButton(ButtonType.Normal1)!;
        amount.Setup(most, most, count => use.Set(LocalizationText.Format(IsItemToMakeEquipment ? "item.make" : "item.open", count)));
        use.SetButtonInteractableColor(Refusal is null);
    }

    void OnClickUse()
    {
        // Refusal is worked out again at the press, so a period that has ended since Show ran is
        // caught here.
        if (Refusal is { } key)
            this.ShowLocalizedToast(key);
        else if (IsItemToMakeEquipment)
            MakeEquipmentByItem();
        else if (item.EffectType is ConsumableItemEffectType.lottery_box or ConsumableItemEffectType.hybrid_box
            or ConsumableItemEffectType.fixed_box)
            UseBoxItem();
        else
            Log.Error($"An item with the effect {item.EffectType} cannot be used in an amount.");
    }

    void UseBoxItem() => this.Send(new ItemOpenBoxRequest { item_id = item.Id, quantity = amount.Value }, response =>
    {
        response.updated_items.ShowAsToast();
        Refresh();
    });

    void MakeEquipmentByItem() => this.Send(
        new EquipmentDesignMakeByItemRequest { consumable_item_effect_type = (int)item.EffectType, quantity = amount.Value },
        response =>
        {
            Broker.Default.Publish(new ShowItemToastMessage([.. response.equipments.ToCommonItemListContent()]));
            Refresh();
        });

    void Refresh()
    {
        Show();
        // Some may still be held when this closes: 5 left at 10 for each piece give 0 uses.
        if (Uses < 1)
            dialog.Close();
    }
}

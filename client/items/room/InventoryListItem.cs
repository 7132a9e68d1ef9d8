/*
 * Lists the consumable items in hand and opens a different sheet for each kind. Models decides
 * what belongs on the tab, the base class filters it through Passes, and Arrange puts it in the
 * order given by the master rows. A click goes through OnClickCell, which turns the row's dialog
 * type into a view name and the properties that view takes.
 */
using Korvane.Common;
using Korvane.Common.Item;

namespace Korvane.Town.Inventory;

/// <summary>The sundries. Each opens the sheet that its row names.</summary>
public sealed class InventoryListItem : InventoryList<ConsumableItem>
{
    protected override void OnCreated()
    {
        base.OnCreated();
        InitializeTools(InventoryTabType.Item);
        RefreshOn<UpdateItemEntityMessage>();
        RefreshOn<UpdateProduceBulkBattlePlayerStatusMessage>();
    }

    /// <summary>
    /// Dropping items without ItemData here is what permits the null-forgiving reads in Arrange,
    /// OnClickCell and the cell.
    /// </summary>
    protected override IEnumerable<ConsumableItem> Models() =>
        EntityRepository.Get<ConsumableItemEntity>().Items.Where(item => item is { Possession: > 0, ItemData: not null });

    protected override bool Passes(ConsumableItem model, FilterData filter) => InventoryFilter.Passes(model, filter);

    /// <summary>
    /// The sort is stable, so items with the same Order keep the sequence in which the repository
    /// lists them.
    /// </summary>
    protected override IEnumerable<ConsumableItem> Arrange(IEnumerable<ConsumableItem> models) =>
        models.OrderBy(item => item.ItemData!.Order);

    protected override void OnClickCell(ConsumableItem model)
    {
        // An item that has expired and can be sold is treated as type close, whatever its row
        // says. No case names that type, so an expired box falls through to the plain item dialog
        // and not to the one that opens boxes.
        var row = model.ItemData!;
        (string View, Properties Bag) sheet = (row.IsExpiredAndSalable ? DialogType.close : row.DialogType) switch
        {
            DialogType.use_slider => ("CommonItemDialogSlider", new CommonItemDialogSliderProperties { ItemId = row.Id }),
            DialogType.box_need_key =>
                ("TownInventoryTreasureBoxDialog", new TownInventoryTreasureBoxDialogProperties { SelectItemId = row.Id }),
            DialogType.box =>
                ("TownInventoryUnlockTreasureBoxDialog", new TownInventoryUnlockTreasureBoxDialogProperties { SelectItemId = row.Id }),
            DialogType.box_select =>
                ("TownInventorySetTreasureBoxDialog", new TownInventorySetTreasureBoxDialogProperties { SelectItemId = row.Id }),
            DialogType.add_count => ("CommonAddCountUsingItemDialog", new CommonAddCountUsingItemDialogProperties
            {
                IsDisableCoinButton = true,
                DialogType = CommonAddCountUsingItemDialogLayer.ToDialogType(row),
            }),
            _ => ("CommonItemDialog", new CommonItemDialogProperties { ItemType = ItemType.consumable_item, ItemId = row.Id }),
        };
        ViewDirector.Current.Push(sheet.View, sheet.Bag);
    }
}

public sealed class InventoryItemCell : InventoryCellBase<ConsumableItem>
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public CommonBadge commonBadge = null!;
    public CommonProduceExpCampaignTag expCampaignTag = null!;

    public override void OnUpdate(ConsumableItem model)
    {
        var row = model.ItemData!;
        thumbnail.Setup(ItemType.consumable_item, row.Id, model.Possession, roundQuantity: true);
        nameText.Set(row.Name);
        commonBadge.SetActive(model.IsBadgeOn());
        // Both branches are needed because cells are recycled: without the second, the campaign
        // tag of a ticket would stay on the next item drawn in that cell.
        if (row.EffectType == ConsumableItemEffectType.produce_bulk_battle_ticket)
            expCampaignTag.Setup(isCheckCoin: false, isCheckTicket: true);
        else
            expCampaignTag.Node.SetActive(false);
    }
}

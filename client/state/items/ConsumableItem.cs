namespace Korvane.Network.Models;

/// <summary>One kind of consumable item, and how many of it the player holds.</summary>
public sealed class ConsumableItem(ItemPlayerConsumableItem item)
{
    public ConsumableItem(int itemId) : this(new ItemPlayerConsumableItem { item_id = itemId }) { }

    public ConsumableItemData? ItemData { get; } =
        MasterDataManager.Current.ConsumableItem.FirstOrDefault(item.item_id)
        ?? DataFault.Report<ConsumableItemData>($"item.xlsx「消費可能アイテム」に存在しないid({item.item_id})が指定されました");

    public ItemPlayerConsumableItem PlayerItem { get; } = item;
    public long Possession => PlayerItem.quantity;

    /// <summary>Whether the box needs no key, or the player has enough of them.</summary>
    public static bool CanOpen(int itemId) =>
        MasterDataManager.Current.TreasureBoxConditions.FirstWith(static row => row.BoxItemId, itemId) is not { } condition
        || ItemType.consumable_item.ToPossession(condition.ItemId) >= condition.Quantity;

    public void UpdatePossession(int totalQuantity) => PlayerItem.quantity = totalQuantity;

    public bool IsBadgeOn() => ItemData is { PutBadge: true } && Possession > 0 && CanOpen(ItemData.Id);
}

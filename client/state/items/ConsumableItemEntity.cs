namespace Korvane.Network.Entities;

public sealed class ConsumableItemEntity : Entity<ConsumableItemEntity>
{
    readonly OrderedDictionary<int, ConsumableItem> items = [];

    public ConsumableItemEntity(ItemPlayerConsumableItem[] records)
    {
        foreach (var record in records)
            items[record.item_id] = new(record);
    }

    /// <summary>A snapshot, because asking for an item adds it. Items that ran out stay in it.</summary>
    public IReadOnlyList<ConsumableItem> Items => [.. items.Values];

    /// <summary>An item that the player never held comes with a possession of 0.</summary>
    public ConsumableItem GetItem(int itemId) => items.TryGetValue(itemId, out var item) ? item : items[itemId] = new(itemId);

    public void ReceivedPresentItem(int itemId, int totalQuantity)
    {
        GetItem(itemId).UpdatePossession(totalQuantity);
        Broker.Default.Publish<IUpdatePlayerConsumableItemMessage>(new UpdatePlayerConsumableItemMessage(itemId));
    }

    public bool IsBadgeOn() => Items.Any(item => item.IsBadgeOn());
}

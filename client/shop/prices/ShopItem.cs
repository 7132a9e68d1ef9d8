namespace Korvane.Common.Shop;

/// <summary>One line of what an article or a pack holds.</summary>
public sealed record ShopItem(ItemType ItemType, int ItemId, long Quantity, string SectionHeaderTitle = "") : IConfirmItem
{
    public string Name => ItemType.ToName(ItemId);

    public long QuantityFor(int purchases) => Quantity * purchases;

    /// <summary>The first stands under a heading, if one is wanted.</summary>
    public static IConfirmItem[] ListOf(IEnumerable<ItemEntity> items, bool hasHeading) => [.. items.Select((item, index) =>
        new ShopItem(item.ItemType, item.id, item.quantity, index == 0 && hasHeading ? LocalizationText.Get("SetContents") : ""))];
}

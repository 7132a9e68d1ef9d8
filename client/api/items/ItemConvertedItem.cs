namespace Korvane.Network.Apis;

public partial class ItemConvertedItem
{
    public CommonItemConvertContent ToCommonItemConvertContent() =>
        new(before_item_entity.ToCommonItemListContent(), after_item_entity.ToCommonItemListContent());
}

public static class ItemConvertedItemExtensions
{
    public static CommonItemConvertContent[] ToCommonItemConvertContents(this ItemConvertedItem[] items) =>
        [.. items.Where(item => item.after_item_entity.quantity > 0).Select(item => item.ToCommonItemConvertContent())];

    /// <summary>Whether something was converted into nothing, because the player can hold no more of it.</summary>
    public static bool HasNumOfConvertedIncludeZero(this ItemConvertedItem[] items) =>
        items.Any(item => item.after_item_entity.quantity == 0);
}

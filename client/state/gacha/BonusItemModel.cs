namespace Korvane.Town.Gacha;

/// <summary>What a draw gives besides its results. Equal bounds are a fixed quantity.</summary>
public sealed record BonusItemModel(ItemType ItemType, int ItemId, long MinQuantity, long MaxQuantity)
{
    public static BonusItemModel? OrNone(ItemEntity item) =>
        Enum.IsDefined(item.ItemType) ? new(item.ItemType, item.id, item.quantity, item.quantity) : null;

    public static BonusItemModel? OrNone(GachaDuplicationGachaDuplicationInfo info) => Enum.IsDefined((ItemType)info.item_type)
        ? new((ItemType)info.item_type, info.item_id, info.minimum_quantity, info.maximum_quantity)
        : null;
}

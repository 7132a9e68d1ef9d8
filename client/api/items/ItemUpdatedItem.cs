namespace Korvane.Network.Apis;

public partial class ItemUpdatedItem
{
    public ItemType ItemType => (ItemType)type;
    public bool IsValid => type != 0;

    /// <summary>Negative for a loss.</summary>
    public long Gain => after_quantity - before_quantity;

    public CommonItemListContent ToCommonItemListContent() => new(ItemType, id, Gain);

    public ItemThumbnailData ToThumbnailData() => new(ItemType, id, Gain);
}

namespace Pellox.Common;

public sealed record ItemThumbnailData(ItemType ItemType, int ItemId, long Quantity)
{
    public string ThumbnailId => ItemType.ToThumbnailId(ItemId);
}

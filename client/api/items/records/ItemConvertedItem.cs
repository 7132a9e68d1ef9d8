/*
 * Shows one item conversion as entities before and after.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemConvertedItem
{
    public ItemEntity after_item_entity = new();
    public ItemEntity before_item_entity = new();
}

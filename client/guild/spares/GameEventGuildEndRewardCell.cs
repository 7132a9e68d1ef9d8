/*
 * Passes an item entity's type, id and quantity on to the cell's thumbnail.
 */
namespace Korvane.Town.Guild;

public sealed class GameEventGuildEndRewardCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;

    public void Setup(ItemEntity item) => thumbnail.Setup(item.ItemType, item.id, item.quantity);
}

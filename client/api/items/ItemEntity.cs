namespace Korvane.Network.Apis;

public partial class ItemEntity
{
    public ItemType ItemType => (ItemType)type;

    public CommonItemListContent ToCommonItemListContent() => new(ItemType, id, quantity);
}

/*
 * Gives payment and usable items an ItemType, through which possession and thumbnail are looked
 * up. Possession is asked anew on each read, so IsShortage follows it; owning exactly the required
 * quantity is enough.
 */
namespace Korvane.Network.Apis;

public partial class ShopPaymentItem : IPrice
{
    public bool IsRealMoney => false;
    public ItemType ItemType => (ItemType)item_type;
    public int ItemId => item_id;
    public int Quantity => quantity;
    public long Possession => ItemType.ToPossession(item_id);
    public string ThumbnailId => ItemType.ToThumbnailId(item_id);
    public bool IsShortage => Possession < quantity;
}

public partial class ShopUseableItem
{
    public ItemType ItemType => (ItemType)item_type;
    public long Possession => ItemType.ToPossession(item_id);
    public string ThumbnailId => ItemType.ToThumbnailId(item_id);
}

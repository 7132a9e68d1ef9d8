/*
 * Gives typed, read-only views of a product in the marketplace list and of a sale's start time.
 */
namespace Korvane.Network.Apis;

public partial class MarketplaceProduct
{
    public int ProductId => id;
    public int Price => price;
    public ItemType SellPriceItemType => (ItemType)sell_price_item_type;
    public int SubUnitAvatarId => sub_unit_avatar_id;
    public int BreedLevel => breed_level;
    public UnitTalentType TalentType => (UnitTalentType)talent_type;
    public long TokenId => token_id;
    /// <summary>
    /// A token_id of 0 means that there is no token, so the unit is not awakened.
    /// </summary>
    public bool IsAwakened => token_id > 0;
}

public partial class MarketplaceSaleInfo
{
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
}

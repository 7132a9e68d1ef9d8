/*
 * Pairs an offer from the server with the avatar data it names. Of lets through only avatars with
 * a WearableSubUnit, so the dialogs that hold such a model read that property without a check.
 */
namespace Korvane.Town.Scout;

/// <summary>A unit on offer.</summary>
public sealed record ScoutListModel(MarketplaceProduct Product, SubUnitAvatarData Avatar)
{
    public int ProductId => Product.id;
    public long NftId => Product.token_id;
    public string NftName => Avatar.Name;
    public int Price => Product.price;
    public ItemType PriceItemType => Product.SellPriceItemType;

    /// <summary>
    /// Built anew at each read, so a change to one result does not reach the next.
    /// </summary>
    public ThumbnailModel AvatarThumbnailModel => new(Avatar)
    {
        TalentType = Product.TalentType, IsAwakened = Product.IsAwakened, BreedInfo = new(Product.breed_level, TimeSpan.Zero),
    };

    /// <summary>None for a unit that the game data lacks.</summary>
    public static ScoutListModel? Of(MarketplaceProduct product) =>
        MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(product.sub_unit_avatar_id)
            is { WearableSubUnit: not null } avatar
            ? new(product, avatar)
            : null;
}

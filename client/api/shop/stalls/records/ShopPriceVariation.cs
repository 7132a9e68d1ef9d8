/*
 * Ties a price variation group id to its detail rows, an empty array by default.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopPriceVariation
{
    public int price_variation_group_id;
    public ShopPriceVariationDetail[] price_variations = [];
}

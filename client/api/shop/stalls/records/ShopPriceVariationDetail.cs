/*
 * Pairs a quantity with a from and a to number, all plain integers.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopPriceVariationDetail
{
    public int from;
    public int quantity;
    public int to;
}

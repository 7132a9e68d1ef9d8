/*
 * Carries a quantity of coins, with raw codes for type and category.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class CoinInfo
{
    public int coin_type;
    public int category;
    public int quantity;
}

/*
 * Carries one order: its product and the coins added by it.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class OrderInfo
{
    public string order_id = "";
    public string product_id = "";
    public CoinInfo[] additional_coins = [];
}

/*
 * Holds one past order: its id, name, price and time string.
 */
namespace Korvane.Network.Apis;

public sealed partial class CreditCardShopHistory
{
    public string inserted_at = "";
    public string name = "";
    public string order_id = "";
    public double price;
}

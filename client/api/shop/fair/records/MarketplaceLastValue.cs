/*
 * Carries a value as an integer or a string, next to a type number.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceLastValue
{
    public long int_value;
    public string str_value = "";
    public int type;
}

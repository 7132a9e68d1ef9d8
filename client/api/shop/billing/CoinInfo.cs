/*
 * Turns a coin's raw codes into enums. Both enums start at 0, so unset fields read as Oshi and
 * Paid, and reordering the names would change their meaning.
 */
namespace Korvane.Network.Apis.Pas;

public enum FIFOCoinType { Oshi, Hime }

public enum FiFOCoinCategory { Paid, Free, Common }

public partial class CoinInfo
{
    public FIFOCoinType CoinType => (FIFOCoinType)coin_type;
    public FiFOCoinCategory Category => (FiFOCoinCategory)category;
}

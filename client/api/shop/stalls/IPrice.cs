/*
 * Describes a cost as a quantity of an item or as real money.
 */
namespace Korvane.Network.Apis;

public interface IPrice
{
    bool IsRealMoney { get; }
    ItemType ItemType { get; }
    int ItemId { get; }
    int Quantity { get; }
}

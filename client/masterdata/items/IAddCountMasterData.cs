namespace MasterData;

/// <summary>The price of the purchases numbered <see cref="From"/> to <see cref="To"/>.</summary>
public interface IAddCountMasterData
{
    int From { get; }
    int To { get; }
    int Price { get; }
    ItemType PriceItemType { get; }
    int PriceItemId { get; }
}

/*
 * Presents one purchase's price as a count range of length one: with OrdinalNumber 3, From and To
 * are both 3. The price is always in ItemType.hime, with item id 0.
 */
namespace MasterData;

/// <summary>The price of the day's n-th purchase.</summary>
public abstract class RequiredCoinRow(ColumnReader row) : MasterRow(row), IAddCountMasterData
{
    public int Id { get; } = row.Int();
    public int OrdinalNumber { get; } = row.Int();
    public int RequiredCoin { get; } = row.Int();

    int IAddCountMasterData.From => OrdinalNumber;
    int IAddCountMasterData.To => OrdinalNumber;
    int IAddCountMasterData.Price => RequiredCoin;
    ItemType IAddCountMasterData.PriceItemType => ItemType.hime;
    int IAddCountMasterData.PriceItemId => 0;
}

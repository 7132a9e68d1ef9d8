/*
 * Gives a range of extra challenges its price in coins, seen through the common count interface.
 * Initializers of a derived class run first, so cells it reads there precede Id.
 */
namespace MasterData;

/// <summary>One price step for an event's extra challenges.</summary>
public abstract class ChallengeCountBuySettingRow(ColumnReader row) : MasterRow(row), IAddCountMasterData
{
    public int Id { get; } = row.Int();
    public int RangeStart { get; } = row.Int();
    public int RangeEnd { get; } = row.Int();
    public int RequiredCoinQuantity { get; } = row.Int();

    int IAddCountMasterData.From => RangeStart;
    int IAddCountMasterData.To => RangeEnd;
    int IAddCountMasterData.Price => RequiredCoinQuantity;
    ItemType IAddCountMasterData.PriceItemType => ItemType.hime;
    /// <summary>
    /// The item type alone identifies the currency, so there is no item id to give.
    /// </summary>
    int IAddCountMasterData.PriceItemId => 0;
}

/*
 * Shares four columns and their IAddCountMasterData mapping, so a subclass need only add its table
 * name. A column declared in a subclass would be read before these four, since C# runs derived
 * initialisers first.
 */
namespace MasterData;

/// <summary>One price step for a contest's extra challenges.</summary>
public abstract class RecoverChallengeCountRow(ColumnReader row) : MasterRow(row), IAddCountMasterData
{
    public int Id { get; } = row.Int();
    public int FromBuyCount { get; } = row.Int();
    public int ToBuyCount { get; } = row.Int();
    public int NeededCoin { get; } = row.Int();

    int IAddCountMasterData.From => FromBuyCount;
    int IAddCountMasterData.To => ToBuyCount;
    int IAddCountMasterData.Price => NeededCoin;
    ItemType IAddCountMasterData.PriceItemType => ItemType.hime;
    int IAddCountMasterData.PriceItemId => 0;
}

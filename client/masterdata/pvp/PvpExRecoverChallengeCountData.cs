/*
 * Holds the hime price of recovering challenges for a range of purchase counts. The explicit
 * members present it as an IAddCountMasterData step with 0 as the item id, and the properties are
 * read from the row in declaration order.
 */
namespace MasterData;

public sealed partial class PvpExRecoverChallengeCountData(ColumnReader row) : MasterRow(row), IMasterData, IAddCountMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#挑戦回数回復";

    public int Id { get; } = row.Int();
    public int FromBuyCount { get; } = row.Int();
    public int ToBuyCount { get; } = row.Int();
    public int NeededCoin { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IAddCountMasterData.From => FromBuyCount;
    int IAddCountMasterData.To => ToBuyCount;
    int IAddCountMasterData.Price => NeededCoin;
    ItemType IAddCountMasterData.PriceItemType => ItemType.hime;
    int IAddCountMasterData.PriceItemId => 0;
}

/*
 * Holds the coin price of one numbered purchase. IAddCountMasterData wants a range, so
 * OrdinalNumber serves as both ends: 3 covers 3 to 3. The price item is fixed to hime, with item
 * id 0.
 */
namespace MasterData;

public sealed partial class ProduceBossChallengeRequiredCoinData(ColumnReader row) : MasterRow(row), IMasterData, IAddCountMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ボス挑戦購入必要コイン";

    public int Id { get; } = row.Int();
    public int OrdinalNumber { get; } = row.Int();
    public int RequiredCoin { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IAddCountMasterData.From => OrdinalNumber;
    int IAddCountMasterData.To => OrdinalNumber;
    int IAddCountMasterData.Price => RequiredCoin;
    ItemType IAddCountMasterData.PriceItemType => ItemType.hime;
    int IAddCountMasterData.PriceItemId => 0;
}

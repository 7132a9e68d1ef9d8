/*
 * Loads one price step for extra raid challenges and exposes it as an IAddCountMasterData, the
 * same shape BackstageExtendGaugeData uses. Columns are read in declaration order.
 */
namespace MasterData;

/// <summary>One price step for buying extra challenges of an event raid (single mode only).</summary>
public sealed partial class RaidEventChallengeCountBuySettingData(ColumnReader row) : MasterRow(row), IMasterData, IAddCountMasterData
{
    public const string TableName = "xls:///game_event/*event_raid.xlsx#挑戦回数購入に必要なコイン設定（ソロモード限定）";

    public int Id { get; } = row.Int();
    public int RangeStart { get; } = row.Int();
    public int RangeEnd { get; } = row.Int();
    public int RequiredCoinQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IAddCountMasterData.From => RangeStart;
    int IAddCountMasterData.To => RangeEnd;
    int IAddCountMasterData.Price => RequiredCoinQuantity;
    /// <summary>
    /// The sheet gives only a quantity, so the currency is fixed here, with 0 as its item id.
    /// </summary>
    ItemType IAddCountMasterData.PriceItemType => ItemType.hime;
    int IAddCountMasterData.PriceItemId => 0;
}

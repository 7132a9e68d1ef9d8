/*
 * Loads one price step for extending the backstage gauge and exposes it as an IAddCountMasterData,
 * so shared price code can read it. Columns are taken in declaration order.
 */
namespace MasterData;

/// <summary>One step of extending the backstage gauge.</summary>
public sealed partial class BackstageExtendGaugeData(ColumnReader row) : MasterRow(row), IMasterData, IAddCountMasterData
{
    public const string TableName = "xls:///backstage/*backstage.xlsx#ゲージ拡張情報";

    public int Id { get; } = row.Int();
    public int FromExtendCount { get; } = row.Int();
    public int ToExtendCount { get; } = row.Int();
    public int NeededCoinQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IAddCountMasterData.From => FromExtendCount;
    int IAddCountMasterData.To => ToExtendCount;
    int IAddCountMasterData.Price => NeededCoinQuantity;
    /// <summary>
    /// The currency is fixed in code; the sheet supplies only the amount.
    /// </summary>
    ItemType IAddCountMasterData.PriceItemType => ItemType.hime;
    int IAddCountMasterData.PriceItemId => 0;
}

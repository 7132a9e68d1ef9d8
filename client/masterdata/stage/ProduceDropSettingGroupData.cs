/*
 * Joins a drop to its weighted settings: DropId leads here, and Id leads on to
 * ProduceDropSettingData. MaxDropQuantity multiplies the expected equipment count.
 */
namespace MasterData;

public sealed partial class ProduceDropSettingGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ドロップ設定グループ";

    public int Id { get; } = row.Int();
    public int DropId { get; } = row.Int();
    public int MaxDropQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Describes one weighted outcome within a setting group. DropType decides which detail table
 * continues the chain, and Weight counts against the sum over the group's settings.
 */
namespace MasterData;

public sealed partial class ProduceDropSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ドロップ設定";

    public int Id { get; } = row.Int();
    public int DropSettingGroupId { get; } = row.Int();
    public ProduceDropType DropType { get; } = row.Enum<ProduceDropType>();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

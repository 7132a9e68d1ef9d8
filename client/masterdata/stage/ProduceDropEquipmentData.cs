/*
 * Links an equipment drop setting to a group of grades. CalcEquipmentDropExpectedValue joins on
 * both ids and multiplies WeightCoefficient into the weight of each grade in the group.
 */
namespace MasterData;

public sealed partial class ProduceDropEquipmentData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ドロップ装備";

    public int Id { get; } = row.Int();
    public int DropSettingId { get; } = row.Int();
    public int DropEquipmentGroupId { get; } = row.Int();
    public int WeightCoefficient { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Holds one weighted outcome of the equipment slot table in breeding: for a pair of base and
 * consumed types, ToEquipmentType is a candidate result and Weight its relative weight.
 */
namespace MasterData;

public sealed partial class BreedEquipmentTypeTableData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#武具枠割り振り表";

    public int Id { get; } = row.Int();
    public EquipmentType BaseEquipmentType { get; } = row.Enum<EquipmentType>();
    public EquipmentType ConsumedEquipmentType { get; } = row.Enum<EquipmentType>();
    public EquipmentType ToEquipmentType { get; } = row.Enum<EquipmentType>();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

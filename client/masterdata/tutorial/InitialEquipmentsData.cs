/*
 * Holds one row of starting equipment. The property initializers run from top to bottom on one
 * reader, so their order has to match the table's columns.
 */
namespace MasterData;

public sealed partial class InitialEquipmentsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#初期付与装備";

    public int Id { get; } = row.Int();
    public UnitType UnitType { get; } = row.Enum<UnitType>();
    public int EquipmentId { get; } = row.Int();
    public EquipmentGradeType GradeType { get; } = row.Enum<EquipmentGradeType>();

    string IMasterData.TableName => TableName;
}

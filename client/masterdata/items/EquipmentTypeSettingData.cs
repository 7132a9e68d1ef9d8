/*
 * Holds the EnhanceMaterialRate of a slot, which ApplyEnhanceRate multiplies into a material
 * total. ToEquipmentTypeSetting finds the row by EquipmentType.
 */
namespace MasterData;

/// <summary>Settings of one slot.</summary>
public sealed partial class EquipmentTypeSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#装備部位設定";

    public int Id { get; } = row.Int();
    public EquipmentType EquipmentType { get; } = row.Enum<EquipmentType>();
    public float EnhanceMaterialRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}

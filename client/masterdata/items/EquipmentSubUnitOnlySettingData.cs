namespace MasterData;

/// <summary>A sub unit to which a piece of equipment is restricted.</summary>
public sealed partial class EquipmentSubUnitOnlySettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment_sub_unit_only_setting.xlsx#ユニット専用設定";

    public int Id { get; } = row.Int();
    public int EquipmentId { get; } = row.Int();
    public int TargetSubUnitId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

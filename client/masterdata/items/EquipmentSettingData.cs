/*
 * Holds one constant as an integer. EquipmentSettingTypeExtensions.ValueOf finds it by
 * SettingType, not by Id, and the first matching row wins.
 */
namespace MasterData;

/// <summary>One general equipment constant.</summary>
public sealed partial class EquipmentSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#総合装備設定";

    public int Id { get; } = row.Int();
    public EquipmentSettingType SettingType { get; } = row.Enum<EquipmentSettingType>();
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

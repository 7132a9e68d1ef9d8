/*
 * Holds the grade, stars, ace aura points and price that belong to one recasting result.
 */
namespace MasterData;

/// <summary>One outcome of recasting equipment.</summary>
public sealed partial class RemakeEquipmentSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/equipment_design.xlsx#鋳造割合";

    public int Id { get; } = row.Int();
    /// <summary>
    /// RemakeEquipmentResultTypeExtensions.Find searches by this value, not by Id, and takes the
    /// first match, so a second row of the same type goes unnoticed.
    /// </summary>
    public RemakeEquipmentResultType MakeResultType { get; } = row.Enum<RemakeEquipmentResultType>();
    public EquipmentGradeType GradeType { get; } = row.Enum<EquipmentGradeType>();
    public int StarCount { get; } = row.Int();
    public int AceAuraPoint { get; } = row.Int();
    public int MakePrice { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Holds the fixed traits of a piece of equipment. Status values are not here: they depend on a
 * level row and growth level passed to the rules half. EquipmentType and EquipableUnitType
 * together decide category and basic parameter.
 */
namespace MasterData;

/// <summary>One row per piece of equipment.</summary>
public sealed partial class EquipmentData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#装備";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();
    public EquipmentType EquipmentType { get; } = row.Enum<EquipmentType>();
    public EquipableUnitType EquipableUnitType { get; } = row.Enum<EquipableUnitType>();
    public int EquipmentSetId { get; } = row.Int();
    public int ThumbnailId { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}

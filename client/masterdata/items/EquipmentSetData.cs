/*
 * Names a set and gives its grade and customize value; the bonuses are separate rows that carry
 * EquipmentSetId.
 */
namespace MasterData;

/// <summary>One equipment set.</summary>
public sealed partial class EquipmentSetData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment_set_and_aura.xlsx#装備セット";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Stored as a text key and resolved on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public EquipmentGradeType GradeType { get; } = row.Enum<EquipmentGradeType>();
    public int SetCustomizeValue { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

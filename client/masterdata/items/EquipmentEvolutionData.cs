/*
 * Connects two equipment level rows as before and after an evolution. Both ids refer to level
 * rows, not to EquipmentData ids.
 */
namespace MasterData;

/// <summary>One evolution from a level row to another.</summary>
public sealed partial class EquipmentEvolutionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#進化";

    public int Id { get; } = row.Int();
    public int BeforeEquipmentLevelId { get; } = row.Int();
    public int AfterEquipmentLevelId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Describes one band of growth levels, FromGrowLevel to ToGrowLevel, with the percentages at its
 * two ends. Rows belong together by GrowGroupId, so a level alone does not identify a band.
 */
namespace MasterData;

/// <summary>One row per growth-level band of one grow group.</summary>
public sealed partial class EquipmentGrowData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#強化設定";

    public int Id { get; } = row.Int();
    public int GrowGroupId { get; } = row.Int();
    public int FromGrowLevel { get; } = row.Int();
    public int ToGrowLevel { get; } = row.Int();
    public float MinGrowPercentage { get; } = row.Float();
    public float MaxGrowPercentage { get; } = row.Float();

    string IMasterData.TableName => TableName;
}

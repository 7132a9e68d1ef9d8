/*
 * Ties a piece of equipment at one level to its status range and grow group. EquipmentId repeats
 * across the levels, so a row is identified by EquipmentId together with EquipmentLevel.
 * GrowGroupId is also a column of EquipmentGrowData.
 */
namespace MasterData;

/// <summary>One row per level step of one piece of equipment.</summary>
public sealed partial class EquipmentLevelData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#装備レベル設定";

    public int Id { get; } = row.Int();
    public int EquipmentId { get; } = row.Int();
    public int EquipmentLevel { get; } = row.Int();
    public int GrowGroupId { get; } = row.Int();
    public int MinStatus { get; } = row.Int();
    public int MaxStatus { get; } = row.Int();
    public int BaseCustomizationValue { get; } = row.Int();
    public bool ShowInEvolutionStep { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}

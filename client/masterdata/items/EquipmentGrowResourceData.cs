/*
 * Carries the money, stones and crystals for one growth level. EquipmentGrowResourceHelper picks
 * rows by GrowLevel, so Id plays no part in choosing a range.
 */
namespace MasterData;

/// <summary>Cost of growing to one growth level.</summary>
public sealed partial class EquipmentGrowResourceData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#強化素材";

    public int Id { get; } = row.Int();
    public int GrowLevel { get; } = row.Int();
    public int NecessaryMoney { get; } = row.Int();
    public int NecessaryMaterialStone { get; } = row.Int();
    public int NecessaryMaterialCrystal { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

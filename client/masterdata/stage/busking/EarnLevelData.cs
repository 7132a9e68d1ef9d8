/*
 * Holds a level's bonus and its two prices. CostIn returns OshiCost for oshi and ExportHimeCost
 * for any other item type; levels must be consecutive for NextEarnLevel to find the next.
 */
namespace MasterData;

/// <summary>One earn level.</summary>
public sealed partial class EarnLevelData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///earn/*earn_produce.xlsx#Earnレベル";

    public int Id { get; } = row.Int();
    public int Level { get; } = row.Int();
    public float Bonus { get; } = row.Float();
    public int OshiCost { get; } = row.Int();
    public int ExportHimeCost { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

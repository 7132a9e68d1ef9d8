/*
 * Master row that sets, per site level, the units needed to act and the points granted.
 */
namespace MasterData;

public sealed partial class MultiPvpSiteLevelData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_map.xlsx#拠点レベル";

    public int Id { get; } = row.Int();
    public int Level { get; } = row.Int();
    public int MinimumUnitsRequiredForAction { get; } = row.Int();
    /// <summary>
    /// Points at a checkpoint and at the end of conquest are separate amounts.
    /// </summary>
    public int PointAtCheckpoint { get; } = row.Int();
    public int PointAtEndOfConquest { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

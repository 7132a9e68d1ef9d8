/*
 * Ties a point threshold to a reward group, starting at a given season. The columns are read
 * without names, so the property order must match the sheet.
 */
namespace MasterData;

/// <summary>A reward for reaching a number of achievement points.</summary>
public sealed partial class GvgAchievementRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#達成報酬";

    public int Id { get; } = row.Int();
    public int StartSeasonId { get; } = row.Int();
    public int AchievementPoint { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

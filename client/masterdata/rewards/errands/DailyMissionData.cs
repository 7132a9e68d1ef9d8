/*
 * Master row for a daily mission, which satisfies IMission straight from its columns, without a
 * group lookup.
 */
namespace MasterData;

public sealed partial class DailyMissionData(ColumnReader row) : MasterRow(row), IMasterData, IMission
{
    public const string TableName = "xls:///mission/*mission.xlsx#デイリーミッション";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Names a group of reward rows, so one mission can grant several items.
    /// </summary>
    public int RewardGroupId { get; } = row.Int();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public int AchievedCount { get; } = row.Int();
    public int Point { get; } = row.Int();
    public int SortOrder { get; } = row.Int();
    public MissionTransitionType TransitionType { get; } = row.Enum<MissionTransitionType>();
    /// <summary>
    /// Its meaning depends on TransitionType.
    /// </summary>
    public int TransitionOptionId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

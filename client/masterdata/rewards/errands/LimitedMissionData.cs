/*
 * Master row for one stage of a time-limited mission; its sort order and schedule are held by the
 * group.
 */
namespace MasterData;

public sealed partial class LimitedMissionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#期間限定ミッション";

    /// <summary>
    /// Columns are consumed in declaration order; inserting a property in the middle shifts the
    /// ones after it.
    /// </summary>
    public int Id { get; } = row.Int();
    public int MissionGroupId { get; } = row.Int();
    public int Stage { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public int AchievedCount { get; } = row.Int();
    public int Point { get; } = row.Int();
    public MissionTransitionType TransitionType { get; } = row.Enum<MissionTransitionType>();
    public int TransitionOptionId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

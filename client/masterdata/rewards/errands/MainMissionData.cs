/*
 * Master row for one stage of a main mission, combining its goal, reward group, start date and
 * link to another screen.
 */
namespace MasterData;

public sealed partial class MainMissionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#メインミッション";

    public int Id { get; } = row.Int();
    public int MissionGroupId { get; } = row.Int();
    public int Stage { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    /// <summary>
    /// Connects the mission to a counting rule; MissionConditionData rows carry a CountGroupId too.
    /// </summary>
    public int CountGroupId { get; } = row.Int();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public int AchievedCount { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public MissionTransitionType TransitionType { get; } = row.Enum<MissionTransitionType>();
    public int TransitionOptionId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Master row for a pickup mission, tied to a schedule and shown as an IMission with its own sort
 * order.
 */
namespace MasterData;

public sealed partial class PickupMissionData(ColumnReader row) : MasterRow(row), IMasterData, IMission
{
    public const string TableName = "xls:///mission/*mission_pickup.xlsx#ピックアップミッション";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int SortOrder { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public int AchievedCount { get; } = row.Int();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// The sheet has no columns for points or a target screen, so the interface gets fixed neutral
    /// values.
    /// </summary>
    int IMission.Point => 0;
    MissionTransitionType IMission.TransitionType => MissionTransitionType.none;
    int IMission.TransitionOptionId => 0;
}

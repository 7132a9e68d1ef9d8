/*
 * Master row for what unit campaign missions have in common, so missions for different avatars can
 * share one title and goal.
 */
namespace MasterData;

public sealed partial class UnitCampaignMissionGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#育成キャンペーンミッショングループ";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    /// <summary>
    /// Translated from the sheet's own words on each read, not from a text key.
    /// </summary>
    public string Title { get => Tables.Translate(field); } = row.Words();
    public int AchievedCount { get; } = row.Int();
    public int SortOrder { get; } = row.Int();
    public MissionTransitionType TransitionType { get; } = row.Enum<MissionTransitionType>();
    public int TransitionOptionId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

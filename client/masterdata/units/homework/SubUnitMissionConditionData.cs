/*
 * Holds one condition of a mission. For battle points and star level, AchievedCount is the lowest
 * value that meets it; SubUnitMissionData gathers the rows by MissionId.
 */
namespace MasterData;

public sealed partial class SubUnitMissionConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit_mission.xlsx#育成ミッション条件";

    public int Id { get; } = row.Int();
    public int MissionId { get; } = row.Int();
    public SubUnitMissionType MissionType { get; } = row.Enum<SubUnitMissionType>();
    public int AchievedCount { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

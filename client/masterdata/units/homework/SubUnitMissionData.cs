/*
 * Holds one mission for the unit kind UnitId. Its Id leads to the conditions, and RewardGroupId
 * leads to both the item and the parameter rewards.
 */
namespace MasterData;

public sealed partial class SubUnitMissionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit_mission.xlsx#育成ミッション";

    public int Id { get; } = row.Int();
    public int UnitId { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public string Title { get => Tables.Translate(field); } = row.Words();
    public int Order { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}

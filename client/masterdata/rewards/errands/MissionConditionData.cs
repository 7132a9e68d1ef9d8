/*
 * Master row for one condition of a count group, pairing a condition kind with its value.
 */
namespace MasterData;

public sealed partial class MissionConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#ミッション条件";

    public int Id { get; } = row.Int();
    public int CountGroupId { get; } = row.Int();
    public MissionConditionType ConditionType { get; } = row.Enum<MissionConditionType>();
    /// <summary>
    /// To be read according to ConditionType, for example as a level or an id.
    /// </summary>
    public int ConditionValue { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

namespace MasterData;

/// <summary>One release condition of an area; an area is released when all of its conditions hold.</summary>
public sealed partial class AreaEventReleaseConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#エリア解放条件";

    public int Id { get; } = row.Int();
    public int AreaId { get; } = row.Int();
    public AreaEventReleaseConditionType AreaReleaseConditionType { get; } = row.Enum<AreaEventReleaseConditionType>();
    public string ConditionValue { get; } = row.String();

    string IMasterData.TableName => TableName;
}

namespace MasterData;

/// <summary>One story scene of the area event and the condition that makes it due.</summary>
public sealed partial class AreaEventAdvData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#エリアADV";

    public int Id { get; } = row.Int();
    public string AdvFileName { get; } = row.String();
    public int Priority { get; } = row.Int();
    public AreaEventAdvPlayConditionType AdvPlayConditionType { get; } = row.Enum<AreaEventAdvPlayConditionType>();
    public string ConditionValue { get; } = row.String();

    string IMasterData.TableName => TableName;
}

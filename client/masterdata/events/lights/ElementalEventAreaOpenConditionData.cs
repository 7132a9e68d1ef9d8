namespace MasterData;

/// <summary>One opening rule of an area; the area is open while at least one of its rules holds.</summary>
public sealed partial class ElementalEventAreaOpenConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*elemental_event.xlsx#エリア開放条件";

    public int Id { get; } = row.Int();
    public int AreaId { get; } = row.Int();
    public ElementalEventOpenConditionType AreaOpenConditionType { get; } = row.Enum<ElementalEventOpenConditionType>();

    /// <summary>For day_of_week: a day of the week, as its name (Monday) or its number (0 = Sunday to 6 = Saturday).</summary>
    public string Value { get; } = row.String();

    string IMasterData.TableName => TableName;
}

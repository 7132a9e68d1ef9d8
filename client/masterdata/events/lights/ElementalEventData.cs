/*
 * Holds the event's name, start and place in lists; there is no end column, so the event has no
 * closing date.
 */
namespace MasterData;

/// <summary>The elemental event.</summary>
public sealed partial class ElementalEventData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*elemental_event.xlsx#属性イベント";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public DateTimeOffset StartAt { get; } = row.Date();
    public int DisplayOrder { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

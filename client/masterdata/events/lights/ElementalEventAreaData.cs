/*
 * Holds one area of an elemental event, with its place in lists, its daily challenge count and the
 * id of its deck condition.
 */
namespace MasterData;

/// <summary>One area.</summary>
public sealed partial class ElementalEventAreaData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*elemental_event.xlsx#エリア";

    public int Id { get; } = row.Int();
    public int ElementalEventId { get; } = row.Int();
    /// <summary>
    /// The row stores a text key, which is resolved on each read.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int DisplayOrder { get; } = row.Int();
    public int DailyResetChallengeCount { get; } = row.Int();
    public int ConditionalDeckSettingId { get; } = row.Int();
    public int MovieId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

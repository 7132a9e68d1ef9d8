/*
 * Describes one lesson step: the group, breakthrough and star level that place it, its lesson
 * points and its rate for each status.
 */
namespace MasterData;

public sealed partial class LessonData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/lesson.xlsx#レッスン";

    public int Id { get; } = row.Int();
    public int LessonGroupId { get; } = row.Int();
    public int Breakthrough { get; } = row.Int();
    public int StarLevel { get; } = row.Int();
    /// <summary>
    /// Both point values come from the sheet; neither is computed from the other.
    /// </summary>
    public int DiffLessonPoint { get; } = row.Int();
    public int TotalLessonPoint { get; } = row.Int();
    /// <summary>
    /// The calls pass no column name, so keep the declaration order, in which the initializers run.
    /// </summary>
    public float MaxHpRate { get; } = row.Float();
    public float MaxSpRate { get; } = row.Float();
    public float AttackRate { get; } = row.Float();
    public float DefenseRate { get; } = row.Float();
    public float PhysicalDefenseRate { get; } = row.Float();
    public float SpiritDefenseRate { get; } = row.Float();
    public float AccuracyRate { get; } = row.Float();
    public float CriticalRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}

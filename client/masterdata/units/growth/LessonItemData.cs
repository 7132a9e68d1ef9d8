/*
 * Gives a lesson item's effect value and grade name. GradeName keeps a text key and resolves it on
 * each read.
 */
namespace MasterData;

public sealed partial class LessonItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/lesson.xlsx#レッスンアイテム";

    public int Id { get; } = row.Int();
    public int LessonConsumableItemId { get; } = row.Int();
    public int EffectValue { get; } = row.Int();
    public string GradeName { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}

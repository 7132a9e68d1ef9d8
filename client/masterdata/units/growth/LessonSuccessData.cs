/*
 * Holds one grade of lesson success with its Weight among the outcomes and the UpRate that belongs
 * to it.
 */
namespace MasterData;

public sealed partial class LessonSuccessData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/lesson.xlsx#レッスン成功タイプ";

    public int Id { get; } = row.Int();
    public LessonSuccessType SuccessType { get; } = row.Enum<LessonSuccessType>();
    public int Weight { get; } = row.Int();
    public int UpRate { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

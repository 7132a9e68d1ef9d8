/*
 * Holds one tutorial shown after signup, with the start and end that IsWithinPeriod tests. Tips
 * and movies point to it through their TutorialId.
 */
namespace MasterData;

public sealed partial class TutorialAfterSignupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#ユーザー作成後のチュートリアル";

    public int Id { get; } = row.Int();
    public TutorialAfterSignupType AfterSignupType { get; } = row.Enum<TutorialAfterSignupType>();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}

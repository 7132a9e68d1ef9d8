/*
 * Holds one tutorial tip with its sort number, type and title. TutorialId ties it to an
 * after-signup tutorial, which the other half of the class resolves; Title is looked up from its
 * key on read.
 */
namespace MasterData;

public sealed partial class TutorialTipsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#チュートリアルTips";

    public int Id { get; } = row.Int();
    public int Order { get; } = row.Int();

    /// <summary>TutorialAfterSignupData id; 0 = none.</summary>
    public int TutorialId { get; } = row.Int();

    public bool IsBeforeSignup { get; } = row.Bool();
    public TutorialTipsType TipsType { get; } = row.Enum<TutorialTipsType>();
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}

/*
 * Holds one tutorial movie, its file path and the flags that go with it. ToPathInfo searches these
 * rows by MovieType and returns FilePath together with IsPreInstall, so a caller gets both from
 * the same row.
 */
namespace MasterData;

public sealed partial class TutorialMovieData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#チュートリアルムービー";

    public int Id { get; } = row.Int();

    /// <summary>TutorialAfterSignupData id of the tutorial the movie belongs to; 0 = none.</summary>
    public int TutorialId { get; } = row.Int();

    public bool IsPreInstall { get; } = row.Bool();
    public bool IsBeforeSignup { get; } = row.Bool();
    public TutorialMovieType MovieType { get; } = row.Enum<TutorialMovieType>();
    public string FilePath { get; } = row.String();

    string IMasterData.TableName => TableName;
}

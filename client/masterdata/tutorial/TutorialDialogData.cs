/*
 * Holds the title and text for one type of tutorial dialog.
 */
namespace MasterData;

public sealed partial class TutorialDialogData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#チュートリアルダイアログ";

    public int Id { get; } = row.Int();
    public TutorialDialogType DialogType { get; } = row.Enum<TutorialDialogType>();
    /// <summary>
    /// The initializer stores the text key in the backing field, and the getter resolves it on each
    /// read.
    /// </summary>
    public string Title { get => Tables.ObjectText(field); } = row.TextKey();
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}

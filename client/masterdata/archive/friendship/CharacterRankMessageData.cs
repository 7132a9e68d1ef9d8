/*
 * Reads the id and the text key of one message; the text itself is looked up whenever Message is
 * read.
 */
namespace MasterData;

/// <summary>A message of a rank unlock.</summary>
public sealed partial class CharacterRankMessageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///character/*character.xlsx#親密度解放メッセージ";

    public int Id { get; } = row.Int();
    public string Message { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}

/*
 * Holds one tutorial message with its type, its place and an optional picture. Message keeps a
 * text key that is resolved on read, while the other columns are fixed once the row is
 * constructed.
 */
namespace MasterData;

public sealed partial class TutorialMessageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#チュートリアルメッセージ";

    public int Id { get; } = row.Int();
    public TutorialMessageType MessageType { get; } = row.Enum<TutorialMessageType>();
    public TutorialMessagePositionType Position { get; } = row.Enum<TutorialMessagePositionType>();
    public string Message { get => Tables.ObjectText(field); } = row.TextKey();

    /// <summary>TutorialMessagePictureData id; 0 = no picture.</summary>
    public int PictureId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

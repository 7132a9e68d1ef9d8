/*
 * Holds the path and position of one message picture. TutorialMessageData.Picture finds it by Id,
 * so changing an Id cuts off the messages that name it.
 */
namespace MasterData;

public sealed partial class TutorialMessagePictureData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#チュートリアルメッセージ立ち絵";

    public int Id { get; } = row.Int();
    public TutorialMessagePicturePositionType Position { get; } = row.Enum<TutorialMessagePicturePositionType>();
    public string Path { get; } = row.String();

    string IMasterData.TableName => TableName;
}

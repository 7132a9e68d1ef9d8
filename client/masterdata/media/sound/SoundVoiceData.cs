/*
 * Maps an id to a voice bank's file name, from which Path builds the resource path.
 */
namespace MasterData;

public sealed partial class SoundVoiceData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///sound/*sound.xlsx#voice";

    public int Id { get; } = row.Int();
    public string FileName { get; } = row.String();

    string IMasterData.TableName => TableName;
}

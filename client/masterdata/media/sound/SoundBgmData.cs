/*
 * Reads a background music row, which carries only a name.
 */
namespace MasterData;

public sealed partial class SoundBgmData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///sound/*sound.xlsx#bgm";

    public string Name { get; } = row.String();
}

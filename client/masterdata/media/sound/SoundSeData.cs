/*
 * Reads a sound effect row; SeTypeExtentions plays its Name.
 */
namespace MasterData;

public sealed partial class SoundSeData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///sound/*sound.xlsx#se";

    public string Name { get; } = row.String();
}

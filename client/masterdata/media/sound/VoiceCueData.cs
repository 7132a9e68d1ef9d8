/*
 * Holds one voice cue; setting rows refer to its Id, while the player is given its CueName.
 */
namespace MasterData;

public sealed partial class VoiceCueData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///voice/*voice_cue.xlsx#voice_cue";

    public int Id { get; } = row.Int();
    public string Number { get; } = row.String();
    /// <summary>
    /// Returns the text found for the key, not the key itself.
    /// </summary>
    public string NameLocalizationKey { get => Tables.ObjectText(field); } = row.TextKey();
    public string CueName { get; } = row.String();
    public bool IsSpecial { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}

/*
 * Ties a character's cue to the message that goes with it. Message is translated at each read,
 * whereas CueName is returned as read.
 */
namespace MasterData;

public sealed partial class VoiceEvolutionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///voice/voice_evolution*.xlsx#センターランク限界突破ボイス設定";

    public int Id { get; } = row.Int();
    public int CharacterId { get; } = row.Int();
    public string CueName { get; } = row.String();
    public string Message { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}

/*
 * Describes a line for the home screen, with an optional season and daily time span.
 */
namespace MasterData;

public sealed partial class VoiceHomeData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///voice/voice_home*.xlsx#ホームボイス設定";

    public int Id { get; } = row.Int();
    public string CueName { get; } = row.String();

    /// <summary>0 = a line every player has.</summary>
    public int VoiceCueId { get; } = row.Int();

    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public string StartTime { get; } = row.String();
    public string EndTime { get; } = row.String();
    /// <summary>
    /// At a login the seasonal line with the highest value wins; if that value is 0 or less, one
    /// seasonal line is picked at random.
    /// </summary>
    public int Priority { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

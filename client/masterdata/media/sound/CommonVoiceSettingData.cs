/*
 * Lists up to five cues that any speaker may use at one kind of moment, under one condition. Slots
 * of 0 or less are skipped when the cues are offered.
 */
namespace MasterData;

public sealed partial class CommonVoiceSettingData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///voice/*common_voice_setting.xlsx#再生設定";

    public VoicePlayType VoicePlayType { get; } = row.Enum<VoicePlayType>();
    public int VoiceConditionId { get; } = row.Int();
    public int Voice1Id { get; } = row.Int();
    public int Voice2Id { get; } = row.Int();
    public int Voice3Id { get; } = row.Int();
    public int Voice4Id { get; } = row.Int();
    public int Voice5Id { get; } = row.Int();
}

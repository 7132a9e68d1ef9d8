/*
 * Lists up to five cues for one target at one kind of moment. Rows are looked up by VoicePlayType
 * and TargetId together, and OverwriteType decides whether the common lines stay on offer beside
 * them.
 */
namespace MasterData;

public sealed partial class CustomVoiceSettingData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///voice/*custom_voice_setting.xlsx#再生設定";

    public VoicePlayType VoicePlayType { get; } = row.Enum<VoicePlayType>();
    public int VoiceConditionId { get; } = row.Int();
    public int TargetId { get; } = row.Int();
    public OverwriteType OverwriteType { get; } = row.Enum<OverwriteType>();
    public int Voice1Id { get; } = row.Int();
    public int Voice2Id { get; } = row.Int();
    public int Voice3Id { get; } = row.Int();
    public int Voice4Id { get; } = row.Int();
    public int Voice5Id { get; } = row.Int();
}

/*
 * Stores a voice condition whose parameters stay text because the type decides their meaning:
 * Holds reads Param1 and Param2 as times of day, or Param1 alone as a number.
 */
namespace MasterData;

public sealed partial class VoiceConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///voice/voice_condition.xlsx#ボイス再生条件";

    public int Id { get; } = row.Int();
    public VoiceConditionType VoiceConditionType { get; } = row.Enum<VoiceConditionType>();
    public string Param1 { get; } = row.String();
    public string Param2 { get; } = row.String();
    public string Param3 { get; } = row.String();
    public string Param4 { get; } = row.String();
    public string Param5 { get; } = row.String();

    string IMasterData.TableName => TableName;
}

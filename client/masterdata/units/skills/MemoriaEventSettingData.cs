/*
 * Names one raid event for a memoria skill's activation; MemoriaModeSettingData collects these
 * rows by GroupId, so a group can hold several events.
 */
namespace MasterData;

public sealed partial class MemoriaEventSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#発動イベント設定";

    public int Id { get; } = row.Int();
    public int GroupId { get; } = row.Int();
    public RaidType RaidType { get; } = row.Enum<RaidType>();
    public int RaidId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Holds a translated description of an event bonus, to which MemoriaSkillData refers by
 * EventBonusDescriptionId.
 */
namespace MasterData;

public sealed partial class EventBonusDescriptionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#イベント用ボーナス説明";

    public int Id { get; } = row.Int();
    public string Description { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}

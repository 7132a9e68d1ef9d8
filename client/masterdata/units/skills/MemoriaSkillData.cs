/*
 * Holds a memoria skill's texts and the ids that lead to its targets, game modes and event bonus
 * description. Scope rows with the same TargetGroupId decide which units it covers.
 */
namespace MasterData;

public sealed partial class MemoriaSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#メモリアスキル";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int TargetGroupId { get; } = row.Int();
    public int GameModeGroupId { get; } = row.Int();
    public string DescriptionLong { get => Tables.ObjectText(field); } = row.TextKey();
    public int EventBonusDescriptionId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

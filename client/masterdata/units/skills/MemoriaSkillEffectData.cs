/*
 * Holds one effect of a memoria skill as read from its table row. The initializers run from top to
 * bottom and take the columns in that order, so moving a property changes what it receives.
 */
namespace MasterData;

public sealed partial class MemoriaSkillEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#メモリアスキル効果";

    public int Id { get; } = row.Int();
    public int MemoriaSkillId { get; } = row.Int();
    public MemoriaEffectType EffectType { get; } = row.Enum<MemoriaEffectType>();
    public string Param1 { get; } = row.String();
    public string Param2 { get; } = row.String();
    public string Param3 { get; } = row.String();
    public string Param4 { get; } = row.String();
    public string Param5 { get; } = row.String();

    string IMasterData.TableName => TableName;
}

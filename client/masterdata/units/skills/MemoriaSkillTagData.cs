/*
 * One memoria skill tag from the table, whose name is translated at each read, not at load.
 */
namespace MasterData;

public sealed partial class MemoriaSkillTagData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#メモリアスキルタグ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}

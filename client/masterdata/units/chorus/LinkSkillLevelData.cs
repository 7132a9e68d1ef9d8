/*
 * Ties one level of a link skill to a memoria skill; LinkSkillData gathers these rows by
 * LinkSkillId and sorts them by Level.
 */
namespace MasterData;

/// <summary>One level of a link skill.</summary>
public sealed partial class LinkSkillLevelData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///link_skill/*link_skill.xlsx#リンクスキルレベル";

    public int Id { get; } = row.Int();
    public int LinkSkillId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public int MemoriaSkillId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Grants a sub-unit one link skill at a given level. A Rarity of none sets no rarity condition;
 * another value is the lowest avatar rarity that enables the skill.
 */
namespace MasterData;

/// <summary>A sub-unit's grant of a link skill.</summary>
public sealed partial class LinkSkillSubUnitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///link_skill/*link_skill.xlsx#ユニット毎リンクスキル";

    public int Id { get; } = row.Int();
    public int LinkSkillId { get; } = row.Int();
    public int SubUnitId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public AvatarRarity Rarity { get; } = row.Enum<AvatarRarity>();

    string IMasterData.TableName => TableName;
}

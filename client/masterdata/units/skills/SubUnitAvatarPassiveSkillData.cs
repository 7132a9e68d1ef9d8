/*
 * Links a sub-unit avatar to a passive skill; a skill named here counts as an avatar passive
 * skill.
 */
namespace MasterData;

public sealed partial class SubUnitAvatarPassiveSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#アバターパッシブスキル";

    public int Id { get; } = row.Int();
    public int SubUnitAvatarId { get; } = row.Int();
    public int PassiveSkillId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

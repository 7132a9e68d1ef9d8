/*
 * Links a talent type to a passive skill; a skill named here counts as one without levels of its
 * own.
 */
namespace MasterData;

public sealed partial class TalentPassiveSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#姫型パッシブスキル";

    public int Id { get; } = row.Int();
    public UnitTalentType TalentType { get; } = row.Enum<UnitTalentType>();
    public int PassiveSkillId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

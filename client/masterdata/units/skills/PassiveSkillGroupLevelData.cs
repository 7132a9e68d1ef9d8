/*
 * Places one passive skill at a level of a group, so the rows that share a PassiveSkillGroupId
 * make up that group's levels.
 */
namespace MasterData;

public sealed partial class PassiveSkillGroupLevelData(ColumnReader row) : MasterRow(row), IMasterData, ILongMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#パッシブスキル系統詳細";

    public int Id { get; } = row.Int();
    public int PassiveSkillGroupId { get; } = row.Int();
    public int PassiveSkillId { get; } = row.Int();
    public int Level { get; } = row.Int();

    string IMasterData.TableName => TableName;
    string ILongMasterData.TableName => TableName;
    long ILongMasterData.Id => Id;
}

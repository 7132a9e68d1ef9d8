/*
 * One weighted entry of a lot group: GroupNumber tells which lot group it belongs to, and Weight
 * is stored as read, with no check of its range.
 */
namespace MasterData;

public sealed partial class PassiveSkillLotGroupData(ColumnReader row) : MasterRow(row), IMasterData, ILongMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#パッシブスキル抽選グループ";

    public int Id { get; } = row.Int();
    public int GroupNumber { get; } = row.Int();
    public int PassiveSkillGroupId { get; } = row.Int();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
    string ILongMasterData.TableName => TableName;
    long ILongMasterData.Id => Id;
}

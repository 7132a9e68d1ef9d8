/*
 * One passive skill group with its rare flag; the explicit interface members offer the same table
 * name and a widened id.
 */
namespace MasterData;

public sealed partial class PassiveSkillGroupData(ColumnReader row) : MasterRow(row), IMasterData, ILongMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#パッシブスキル系統";

    public int Id { get; } = row.Int();
    public bool RareFlag { get; } = row.Bool();

    string IMasterData.TableName => TableName;
    string ILongMasterData.TableName => TableName;
    long ILongMasterData.Id => Id;
}

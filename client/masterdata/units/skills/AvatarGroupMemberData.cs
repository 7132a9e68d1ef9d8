/*
 * Lists one avatar as a member of a group, with a flag that tells main units from the rest.
 */
namespace MasterData;

public sealed partial class AvatarGroupMemberData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#アバターグループメンバー";

    public int Id { get; } = row.Int();
    public int GroupId { get; } = row.Int();
    public bool IsMainUnit { get; } = row.Bool();
    public int AvatarId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Lists one character as a member of a group, so a group of three characters takes three rows.
 */
namespace MasterData;

public sealed partial class CharacterGroupMemberData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#キャラクターグループメンバー";

    public int Id { get; } = row.Int();
    public int GroupId { get; } = row.Int();
    public int CharacterId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

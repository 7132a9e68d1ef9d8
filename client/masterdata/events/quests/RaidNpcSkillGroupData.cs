/*
 * Holds only an Id, which skill rows refer to by NpcSkillGroupId.
 */
namespace MasterData;

/// <summary>The list of NPC skill groups.</summary>
public sealed partial class RaidNpcSkillGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*npc.xlsx#NPCスキルグループ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Places one battle skill in an NPC skill group; NpcSkillGroupId names the group and Position
 * gives the skill's slot in it.
 */
namespace MasterData;

/// <summary>One skill of an NPC skill group.</summary>
public sealed partial class RaidNpcSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*npc.xlsx#NPCスキル";

    public int Id { get; } = row.Int();
    public int NpcSkillGroupId { get; } = row.Int();
    public int Position { get; } = row.Int();
    public int BattleSkillId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Puts a battle skill at a Position. BattleSkillId is a long, so its cell takes eight bytes in the
 * pack.
 */
namespace MasterData;

public sealed partial class MultiPvpNpcSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_npc.xlsx#NPCスキル";

    public int Id { get; } = row.Int();
    public int Position { get; } = row.Int();
    public long BattleSkillId { get; } = row.Long();

    string IMasterData.TableName => TableName;
}

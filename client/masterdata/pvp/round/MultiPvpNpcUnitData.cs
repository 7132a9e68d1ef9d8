/*
 * Puts an NPC into a deck: NpcDeckId groups the rows and NpcId names the NPC, while Order and
 * TotalBattlePoint belong to the placement.
 */
namespace MasterData;

public sealed partial class MultiPvpNpcUnitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_npc.xlsx#NPCユニット";

    public int Id { get; } = row.Int();
    public int NpcDeckId { get; } = row.Int();
    public int NpcId { get; } = row.Int();
    public int TotalBattlePoint { get; } = row.Int();
    public int Order { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

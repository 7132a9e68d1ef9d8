/*
 * Puts one NPC into an enemy deck; NpcDeckId names the deck and Order gives the unit's place in
 * it.
 */
namespace MasterData;

/// <summary>One unit of an enemy deck.</summary>
public sealed partial class RaidNpcUnitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*npc.xlsx#NPCユニット";

    public int Id { get; } = row.Int();
    public int NpcDeckId { get; } = row.Int();
    public int NpcId { get; } = row.Int();
    public int Order { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Holds only the Id of an enemy deck; the units refer to it by NpcDeckId.
 */
namespace MasterData;

/// <summary>The list of enemy decks.</summary>
public sealed partial class RaidNpcDeckData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*npc.xlsx#NPCデッキ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

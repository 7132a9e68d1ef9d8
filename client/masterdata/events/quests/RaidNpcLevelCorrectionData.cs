/*
 * Maps one Level of a correction group to the NpcLevel used for enemies, which is a float and so
 * can be fractional.
 */
namespace MasterData;

/// <summary>One step of the enemy level correction.</summary>
public sealed partial class RaidNpcLevelCorrectionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*npc.xlsx#レベル補正";

    public int Id { get; } = row.Int();
    public int QuestLevelCorrectionGroupId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public float NpcLevel { get; } = row.Float();

    string IMasterData.TableName => TableName;
}

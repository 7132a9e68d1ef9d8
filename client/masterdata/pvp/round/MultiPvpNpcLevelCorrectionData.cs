/*
 * Holds the NpcTotalBattlePoint for one Level of a correction group; it is a float, whereas
 * MultiPvpNpcUnitData has an integer.
 */
namespace MasterData;

public sealed partial class MultiPvpNpcLevelCorrectionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_npc.xlsx#レベル補正";

    public int Id { get; } = row.Int();
    public int LevelCorrectionGroupId { get; } = row.Int();
    public int Level { get; } = row.Int();
    public float NpcTotalBattlePoint { get; } = row.Float();

    string IMasterData.TableName => TableName;
}

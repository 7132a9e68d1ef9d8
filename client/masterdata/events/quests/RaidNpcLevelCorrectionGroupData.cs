/*
 * Holds only an Id, which correction steps refer to by QuestLevelCorrectionGroupId.
 */
namespace MasterData;

/// <summary>The list of enemy correction groups.</summary>
public sealed partial class RaidNpcLevelCorrectionGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*npc.xlsx#レベル補正グループ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Holds nothing but the id of a correction group; the correction steps name their group through
 * QuestLevelCorrectionGroupId.
 */
namespace MasterData;

/// <summary>The list of correction groups.</summary>
public sealed partial class RaidQuestLevelCorrectionGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#クエストレベル補正グループ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

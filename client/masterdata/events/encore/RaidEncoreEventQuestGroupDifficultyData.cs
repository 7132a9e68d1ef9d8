/*
 * Links one event and difficulty to a QuestGroupId, which in turn selects the floors to play.
 */
namespace MasterData;

/// <summary>The quest group of one difficulty of an event.</summary>
public sealed partial class RaidEncoreEventQuestGroupDifficultyData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#難易度別クエストグループ";

    /// <summary>
    /// Properties are filled in this order, so it has to match the columns.
    /// </summary>
    public int Id { get; } = row.Int();
    public int EncoreEventId { get; } = row.Int();
    public RaidEncoreEventDifficulty Difficulty { get; } = row.Enum<RaidEncoreEventDifficulty>();
    public int QuestGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

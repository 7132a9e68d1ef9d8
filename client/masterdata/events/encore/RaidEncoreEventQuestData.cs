/*
 * Holds one floor, placed by QuestGroupId and FloorNumber, with its Exp and the key of its clear
 * rewards.
 */
namespace MasterData;

/// <summary>One floor (quest) of a quest group.</summary>
public sealed partial class RaidEncoreEventQuestData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#クエスト";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The stored words are translated on each read, not when the row is loaded.
    /// </summary>
    public string Name { get => Tables.Translate(field); } = row.Words();
    public int QuestGroupId { get; } = row.Int();
    public int FloorNumber { get; } = row.Int();
    public int Exp { get; } = row.Int();
    public int ClearRewardGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

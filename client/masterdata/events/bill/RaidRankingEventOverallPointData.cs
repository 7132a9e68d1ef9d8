/*
 * Sets one TotalPoint threshold for a ranking event. The items are not stored here; reward rows
 * refer to a threshold by its ID.
 */
namespace MasterData;

/// <summary>One overall point threshold of an event.</summary>
public sealed partial class RaidRankingEventOverallPointData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#総合ポイント";

    public int Id { get; } = row.Int();
    public int RankingEventId { get; } = row.Int();
    public int TotalPoint { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

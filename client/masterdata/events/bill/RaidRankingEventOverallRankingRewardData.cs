namespace MasterData;

/// <summary>One item of the reward for a rank range of the overall ranking in one term.</summary>
public sealed class RaidRankingEventOverallRankingRewardData(ColumnReader row) : RankingEventRewardRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#総合ランキング報酬";

    public int Id { get; } = row.Int();
    public int RankingEventId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

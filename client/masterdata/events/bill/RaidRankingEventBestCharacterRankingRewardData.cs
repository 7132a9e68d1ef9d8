namespace MasterData;

/// <summary>One item of the reward for a rank range of one best character's ranking in one term.</summary>
public sealed class RaidRankingEventBestCharacterRankingRewardData(ColumnReader row) : RankingEventRewardRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#ベストキャラランキング報酬";

    public int Id { get; } = row.Int();
    public int BestCharacterId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

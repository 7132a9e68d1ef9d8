namespace MasterData;

/// <summary>The quest set offered in one term for one play mode.</summary>
public sealed partial class RaidRankingEventTermQuestData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#ランキングイベント期間モード別クエスト";

    public int Id { get; } = row.Int();
    public int RankingEventTermId { get; } = row.Int();
    public RaidMode RaidMode { get; } = row.Enum<RaidMode>();
    public int QuestGroupSetId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Loads one overall ranking reward row in column order. A reward made of several items takes
 * several rows with the same event, term type and rank range.
 */
namespace MasterData;

/// <summary>One item of the reward for a rank range of the overall ranking in one term.</summary>
public sealed partial class RaidRankingEventOverallRankingRewardData(ColumnReader row)
    : MasterRow(row), IMasterData, IGameEventRankingEventReward
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#総合ランキング報酬";

    public int Id { get; } = row.Int();
    public int RankingEventId { get; } = row.Int();
    public RankingTermType TermType { get; } = row.Enum<RankingTermType>();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();
    /// <summary>
    /// No explicit members serve IGameEventRankingEventReward here, so renaming a public property
    /// can break that contract.
    /// </summary>
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardId { get; } = row.Int();
    public int RewardQuantity { get; } = row.Int();
    public bool VisibleRankingBorder { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}

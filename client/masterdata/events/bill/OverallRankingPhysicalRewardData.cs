/*
 * Describes one physical prize for the ranks FromRanking to ToRanking of an event. The name is
 * stored as a text key and looked up on each read, so it is not fixed at load.
 */
namespace MasterData;

public sealed partial class OverallRankingPhysicalRewardData(ColumnReader row) : MasterRow(row), IMasterData, IPhysicalReward
{
    public const string TableName = "xls:///physical_reward/*physical_reward.xlsx#総合ランキング報酬";

    public int Id { get; } = row.Int();
    public int RankingEventId { get; } = row.Int();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();
    public string RewardName { get => Tables.ObjectText(field); } = row.TextKey();
    public int RewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

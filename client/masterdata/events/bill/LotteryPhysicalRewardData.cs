/*
 * Describes one lottery prize of a ranking event by name and quantity. Unlike the overall ranking
 * prizes, it has no rank range.
 */
namespace MasterData;

public sealed partial class LotteryPhysicalRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///physical_reward/*physical_reward.xlsx#抽選報酬";

    public int Id { get; } = row.Int();
    public int RankingEventId { get; } = row.Int();
    public string RewardName { get => Tables.ObjectText(field); } = row.TextKey();
    public int RewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

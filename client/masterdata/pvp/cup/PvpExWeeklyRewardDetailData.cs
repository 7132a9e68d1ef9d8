/*
 * Describes one item of a weekly reward. Rows that share a WeeklyRewardId belong to the
 * PvpExWeeklyRewardData with that Id, and the same number answers as RewardGroupId through
 * IPvpRewardDetail.
 */
namespace MasterData;

public sealed partial class PvpExWeeklyRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData, IPvpRewardDetail
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#週次報酬詳細";

    public int Id { get; } = row.Int();
    public int WeeklyRewardId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IPvpRewardDetail.RewardGroupId => WeeklyRewardId;
}

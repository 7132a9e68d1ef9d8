/*
 * Describes one item of a daily reward. DailyRewardId holds the Id of the PvpExDailyRewardData row
 * that gathers it, and doubles as RewardGroupId for code that sees only IPvpRewardDetail.
 */
namespace MasterData;

public sealed partial class PvpExDailyRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData, IPvpRewardDetail
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#日次報酬詳細";

    public int Id { get; } = row.Int();
    public int DailyRewardId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IPvpRewardDetail.RewardGroupId => DailyRewardId;
}

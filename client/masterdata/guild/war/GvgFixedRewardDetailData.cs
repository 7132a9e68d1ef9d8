/*
 * Gives an item and quantity that are granted without a draw. GvgRewardGroupData.FixedRewards
 * collects the rows by RewardDetailGroupId, so one group can grant several items.
 */
namespace MasterData;

/// <summary>One item of a fixed detail group.</summary>
public sealed partial class GvgFixedRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#確定報酬詳細";

    public int Id { get; } = row.Int();
    public int RewardDetailGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

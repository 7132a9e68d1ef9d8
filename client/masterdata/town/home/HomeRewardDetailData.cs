/*
 * Gives one item and its quantity. HomeRewardId points back to the owning reward, so several rows
 * can share it; ItemType and ItemId together identify the item.
 */
namespace MasterData;

/// <summary>One item of a home reward.</summary>
public sealed partial class HomeRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///home_reward/*home_reward.xlsx#ホーム報酬詳細";

    public int Id { get; } = row.Int();
    public int HomeRewardId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Master row for one item of a weekly reward group, usable wherever an IReward is expected.
 */
namespace MasterData;

public sealed partial class MultiPvpWeeklyRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp.xlsx#週間報酬詳細";

    public int Id { get; } = row.Int();
    public int WeeklyRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// IReward calls the amount ItemQuantity, so this explicit member forwards the sheet's
    /// Quantity.
    /// </summary>
    int IReward.ItemQuantity => Quantity;
}

/*
 * Holds the item granted on one login day of a monthly bonus, tied to that bonus by
 * MonthlyLoginBonusId.
 */
namespace MasterData;

/// <summary>The reward of one login day.</summary>
public sealed partial class MonthlyLoginBonusDailyRewardData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///login_bonus/*login_bonus.xlsx#月ログインボーナス日報酬";

    public int Id { get; } = row.Int();
    public int MonthlyLoginBonusId { get; } = row.Int();
    /// <summary>
    /// DailyRewards of the bonus sorts by this number and leaves out rows beyond the length of its
    /// period.
    /// </summary>
    public int Day { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

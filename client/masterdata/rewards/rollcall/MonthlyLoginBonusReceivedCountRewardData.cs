/*
 * Holds an extra item of a monthly bonus, earned by the number of times the bonus was received and
 * not by the login day.
 */
namespace MasterData;

/// <summary>The extra reward for having received the bonus a number of times.</summary>
public sealed partial class MonthlyLoginBonusReceivedCountRewardData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///login_bonus/*login_bonus.xlsx#月ログインボーナス受取回数報酬";

    public int Id { get; } = row.Int();
    public int MonthlyLoginBonusId { get; } = row.Int();
    /// <summary>
    /// ReceivedCountRewards leaves out a row whose count exceeds the days of the period, since it
    /// could not be reached.
    /// </summary>
    public int ReceivedCount { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

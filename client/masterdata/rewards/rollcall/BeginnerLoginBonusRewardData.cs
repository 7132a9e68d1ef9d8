/*
 * Belongs to a beginner bonus through BeginnerLoginBonusId and is read through the shared reward
 * interface.
 */
namespace MasterData;

/// <summary>One day reward.</summary>
public sealed partial class BeginnerLoginBonusRewardData(ColumnReader row) : MasterRow(row), IMasterData, ICampaignLoginBonusReward
{
    public const string TableName = "xls:///login_bonus/*beginner.xlsx#初心者ログインボーナス報酬";

    public int Id { get; } = row.Int();
    public int BeginnerLoginBonusId { get; } = row.Int();
    public int Day { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// The sheet has no start column, so callers get the default date, which does not mark a real
    /// start.
    /// </summary>
    DateTimeOffset ICampaignLoginBonusReward.StartAt => default;
}

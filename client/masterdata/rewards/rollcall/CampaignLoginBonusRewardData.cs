/*
 * Tied to its campaign by CampaignLoginBonusId and numbered by Day.
 */
namespace MasterData;

/// <summary>One day reward of a campaign.</summary>
public sealed partial class CampaignLoginBonusRewardData(ColumnReader row) : MasterRow(row), IMasterData, ICampaignLoginBonusReward
{
    public const string TableName = "xls:///login_bonus/*login_bonus.xlsx#キャンペーンログインボーナス報酬";

    public int Id { get; } = row.Int();
    public int CampaignLoginBonusId { get; } = row.Int();
    public int Day { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    /// <summary>
    /// Fills the interface's StartAt from the sheet, where the beginner and comeback rewards return
    /// the default date.
    /// </summary>
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}

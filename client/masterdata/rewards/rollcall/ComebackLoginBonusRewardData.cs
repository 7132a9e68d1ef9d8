/*
 * Linked to its bonus by ComebackLoginBonusId; Day decides whether the bonus counts as one day.
 */
namespace MasterData;

/// <summary>One day reward of a comeback bonus.</summary>
public sealed partial class ComebackLoginBonusRewardData(ColumnReader row) : MasterRow(row), IMasterData, ICampaignLoginBonusReward
{
    public const string TableName = "xls:///login_bonus/*login_bonus.xlsx#カムバックログインボーナス報酬";

    public int Id { get; } = row.Int();
    public int ComebackLoginBonusId { get; } = row.Int();
    public int Day { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    /// <summary>
    /// Returns the default date because the sheet stores none; the period is on the bonus row.
    /// </summary>
    DateTimeOffset ICampaignLoginBonusReward.StartAt => default;
}

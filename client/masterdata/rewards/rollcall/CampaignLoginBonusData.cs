/*
 * Unlike the beginner bonus, a row carries its own period, a display type and a region; its
 * rewards are separate rows.
 */
namespace MasterData;

/// <summary>One campaign bonus.</summary>
public sealed partial class CampaignLoginBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///login_bonus/*login_bonus.xlsx#キャンペーンログインボーナス";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    /// <summary>
    /// StartAt and EndAt satisfy ICampaignLoginBonus directly and drive IsWithInPeriod.
    /// </summary>
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public int Priority { get; } = row.Int();
    public int ResourceId { get; } = row.Int();
    public CampaignLoginBonusType LoginBonusType { get; } = row.Enum<CampaignLoginBonusType>();
    public int ThumbnailId { get; } = row.Int();
    public ApplicationRegion LimitedRegion { get; } = row.Enum<ApplicationRegion>();

    string IMasterData.TableName => TableName;
}

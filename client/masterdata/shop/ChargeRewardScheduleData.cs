/*
 * Holds the period in which the milestones that point to it by ScheduleId are shown; outside it
 * ToChargeRewardInfo leaves them out.
 */
namespace MasterData;

/// <summary>The period of cumulative-purchase rewards.</summary>
public sealed partial class ChargeRewardScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///charge_reward/*charge_reward.xlsx#累積購入特典スケジュール";

    public int Id { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    /// <summary>
    /// Copied unchanged into each ChargeRewardInfo of the schedule.
    /// </summary>
    public bool IsIncreased { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}

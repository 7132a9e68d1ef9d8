/*
 * Holds one milestone: the points it takes, its name and the schedule that says when it runs.
 */
namespace MasterData;

/// <summary>A cumulative-purchase reward step.</summary>
public sealed partial class ChargeRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///charge_reward/*charge_reward.xlsx#累積購入特典";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Reaching exactly this number is enough, as ToChargeRewardInfo compares with &gt;=.
    /// </summary>
    public int Point { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int ScheduleId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

/*
 * Builds one home reward, tied to a schedule by HomeRewardScheduleId. Its items are not stored
 * here; Details gathers them by Id.
 */
namespace MasterData;

/// <summary>One home reward.</summary>
public sealed partial class HomeRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///home_reward/*home_reward.xlsx#ホーム報酬";

    public int Id { get; } = row.Int();
    public int HomeRewardScheduleId { get; } = row.Int();
    public bool IsAdvertisementReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}

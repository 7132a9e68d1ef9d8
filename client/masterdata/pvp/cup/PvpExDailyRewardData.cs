/*
 * Defines a band of ranks for daily rewards from a starting schedule on; the items themselves are
 * rows of PvpExDailyRewardDetailData.
 */
namespace MasterData;

public sealed partial class PvpExDailyRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#日次報酬";

    public int Id { get; } = row.Int();
    public int StartPvpExScheduleId { get; } = row.Int();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

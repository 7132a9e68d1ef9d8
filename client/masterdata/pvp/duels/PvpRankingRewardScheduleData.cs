/*
 * Gives a period for ranking rewards. An empty ToDate cell is read as default and means no end;
 * IsWithinPeriod does not consider Priority.
 */
namespace MasterData;

public sealed partial class PvpRankingRewardScheduleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp.xlsx#ランキング報酬スケジュール";

    public int Id { get; } = row.Int();
    public int Priority { get; } = row.Int();
    public DateTimeOffset FromDate { get; } = row.Date();
    public DateTimeOffset ToDate { get; } = row.Date();

    string IMasterData.TableName => TableName;
}

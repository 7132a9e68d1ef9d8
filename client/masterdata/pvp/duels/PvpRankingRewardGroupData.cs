/*
 * Defines a band of ranks within one reward schedule, named by ScheduleId; the rewards refer back
 * to Id.
 */
namespace MasterData;

public sealed partial class PvpRankingRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp.xlsx#ランキング報酬グループ";

    public int Id { get; } = row.Int();
    public int ScheduleId { get; } = row.Int();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

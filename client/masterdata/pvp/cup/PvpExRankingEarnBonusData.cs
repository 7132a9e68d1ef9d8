/*
 * Gives a range of ranks an earn bonus from a starting schedule on. Bonus is a multiplier, so 1
 * adds nothing.
 */
namespace MasterData;

public sealed partial class PvpExRankingEarnBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#Earn順位ボーナス";

    public int Id { get; } = row.Int();
    public int StartPvpExScheduleId { get; } = row.Int();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();
    public float Bonus { get; } = row.Float();

    string IMasterData.TableName => TableName;
}

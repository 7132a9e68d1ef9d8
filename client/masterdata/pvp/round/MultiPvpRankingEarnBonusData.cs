/*
 * Master row that gives a league's ranking range its earn bonus, tagged with a starting season.
 */
namespace MasterData;

public sealed partial class MultiPvpRankingEarnBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp.xlsx#Earn順位ボーナス";

    /// <summary>
    /// Initializers run top to bottom and take successive columns, so this order must match the
    /// sheet's.
    /// </summary>
    public int Id { get; } = row.Int();
    public int StartSeasonId { get; } = row.Int();
    public MultiPvpLeagueType League { get; } = row.Enum<MultiPvpLeagueType>();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();
    public float Bonus { get; } = row.Float();

    string IMasterData.TableName => TableName;
}

/*
 * Master row that ties a league and a ranking range to a set of weekly rewards.
 */
namespace MasterData;

public sealed partial class MultiPvpWeeklyRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp.xlsx#週間報酬グループ";

    /// <summary>
    /// Reward detail rows refer to this id through WeeklyRewardGroupId.
    /// </summary>
    public int Id { get; } = row.Int();
    public int StartSeasonId { get; } = row.Int();
    public MultiPvpLeagueType League { get; } = row.Enum<MultiPvpLeagueType>();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();

    string IMasterData.TableName => TableName;
}

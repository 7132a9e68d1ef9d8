/*
 * Joins a weekly reward group to its league row and its reward items, caching both lookups.
 */
namespace MasterData;

public sealed partial class MultiPvpWeeklyRewardGroupData
{
    public MultiPvpLeagueData? LeagueData => field ??= Tables.MultiPvpLeague.RequiredWith(row => row.League, League);

    public MultiPvpWeeklyRewardDetailData[] Rewards =>
        field ??= Tables.MultiPvpWeeklyRewardDetail.AllWith(row => row.WeeklyRewardGroupId, Id);
}

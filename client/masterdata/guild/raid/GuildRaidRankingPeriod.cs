/*
 * Names the ranking periods, with current and past ones as separate values.
 */
namespace MasterData;

public enum GuildRaidRankingPeriod
{
    daily = 1,
    weekly = 2,
    yesterday = 3,
    last_week = 4,
}

/*
 * Names the daily and weekly ways of consuming guild raid challenges.
 */
namespace MasterData;

public enum GuildRaidChallengeCountConsumeType
{
    daily = 1,
    weekly = 2,
}
